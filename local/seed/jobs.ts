/**
 * Holds the jobs of the service as tables of text and turns them into objects while the module
 * loads. The export calls parse once for each category, and parse cuts the text into rows, the
 * rows into cells, and the last cell into tasks. The career list and the qualifications both read
 * the result, so one row feeds a record in the first and, for most rows, one in the second. Both
 * count the jobs by position, so the order of rows matters as well as their content. The arrays
 * are shared between the readers, who must not change them.
 */
export interface Job {
  /**
   * Also the source of the career's slug, which appears in the record and again under its links.
   * Changing a title therefore changes the slug, and two titles that differ only in capitals or
   * punctuation would end up with the same one.
   */
  title: string
  /**
   * Decides more than a label. The career list uses it as the key to the education and age texts,
   * so a new type needs an entry in both tables there. The qualifications give scores to
   * 'Enlisted' alone: for 'Officer' and 'Specialty' the four scores stay null and citizenship is
   * required whatever the category. Pilot, an officer, has no scores, while Loadmaster beside it
   * has a general score.
   */
  type: 'Enlisted' | 'Officer' | 'Specialty'
  /**
   * Goes unchanged into the career as vdscCode and into the qualification as vdsc. It is what ties
   * the two records together, because their ids drift apart: the qualifications leave out some
   * jobs and number the rest afresh. Give a new job a code that no other row has, or its scores
   * can't be told from those of the other.
   */
  code: string
  /**
   * A bare name, without folder or ending. The career list adds both: 'tower' becomes
   * 'images/careers/tower.webp' if there is such a file in the media folder, and
   * 'images/tower.jpg' if not. Several jobs may name the same picture, as the radar jobs do, so
   * replacing one file can change many careers.
   */
  picture: string
  /**
   * Handed on as it is, in the text of the career's heading, without a tag around it. The
   * description below is treated differently.
   */
  heading: string
  /**
   * Set between paragraph tags by the career list without any escaping. An ampersand or an angle
   * bracket must therefore be written as an entity in the table. Semicolons do no harm here, since
   * only the last cell is divided at them.
   */
  description: string
  /**
   * Each becomes one slide of the career's text carousel, in the order of the row, so the most
   * telling one belongs first. Commas do not divide: 'Jump, dive and climb to a patient' is a
   * single task and a single slide.
   */
  tasks: string[]
}

/**
 * Keeps the rows short: one letter in the second cell stands for the whole word. Without 'as
 * const' the values would be plain strings, and the result of parse would no longer fit the type
 * of a job. The letters must be capitals and one of these three. The cast in parse tells the
 * compiler that they are, so a wrong letter shows up only at run time, as an undefined type, and
 * the career list then finds no education text to build its bullets from.
 */
const TYPES = { E: 'Enlisted', O: 'Officer', S: 'Specialty' } as const

/** One job a line: title, type, code, picture, heading, description, and tasks divided by semicolons. */
const parse = (table: string): Job[] =>
  table
    .trim()
    .split('\n')
    .map((line) => {
      // Cells are found by position, so a row starts with its title and not with a bar, and no
      // text may contain a bar: it would push everything after it one cell to the right. The
      // blanks around the bars are trimmed away and serve the reader. Cells missing at the end
      // become empty strings, and cells after the seventh are ignored. The trim of the whole table
      // above matters too: without it the line breaks after the opening and before the closing
      // backtick would each add a job without a title. An empty line between two rows is not
      // removed and would do just that.
      const [
        title = '',
        type,
        code = '',
        picture = '',
        heading = '',
        description = '',
        tasks = '',
      ] = line.split('|').map((cell) => cell.trim())
      // Tasks are divided at a semicolon followed by a blank: 'Weld; Run milling machines; Read
      // drawings' gives three. A semicolon without the blank does not divide, and an empty cell
      // gives a list with one empty task, not an empty list. Rows keep their places, which the
      // qualifications depend on. They skip the eleventh job of all, Aircrew Flight Equipment at
      // index 10, and the next, Airfield Management, moves up to index 10 and asks for 50 + 8 = 58
      // in general. A row added above them would shift all this, so new jobs disturb least at the
      // end of the last table.
      return {
        title,
        type: TYPES[type as keyof typeof TYPES],
        code,
        picture,
        heading,
        description,
        tasks: tasks.split('; '),
      }
    })

/** By the slugs of their categories. */
export const jobs: Readonly<Record<string, Job[]>> = {
  aviation: parse(`
Air Traffic Control | E | 14C | tower | Nobody lands before you say so | You keep aircraft apart on the ground and in the air, by voice, radar and a very good memory. | Clear take-offs and landings; Guide pilots through bad weather; Watch the radar
Loadmaster | E | 12L | airdrop | If it has to fly, you make it fit | You work out where everything goes, tie it down and fly along to see it arrive. | Plan the balance of the aircraft; Load vehicles and aid; Drop cargo by parachute
Pilot | O | 11P | jets | A view that few offices have | You fly tankers, transports or fighters, and you train more than you fly. | Plan and fly missions; Lead a crew; Train the next pilots
Helicopter Pilot | O | 11H | helicopter | Land where there is no runway | You set an aircraft down on a ridge, a deck or a street, and lift it off again full. | Fly low and by night; Recover people; Land on ships and mountains
Fighter Pilot | O | 11F | jets | Two seats of patience, one of speed | You defend the sky over those below, and spend most of a day preparing an hour of it. | Plan an intercept; Fly in formation; Review every flight on tape
Tanker Pilot | O | 11T | runway | The reason that others come home | You hold a steady line through the dark while somebody takes fuel from you. | Plan a rendezvous; Hold altitude in clouds; Cross oceans
Remote Aircraft Pilot | O | 18A | drone | A cockpit on the ground | You fly an aircraft that stays up for a day from a room that you leave after a shift. | Fly by satellite link; Watch over patrols; Hand over to the next crew
Combat Systems Officer | O | 12B | radar | The calm voice in the back | You run sensors, routes and defences, so that the pilot can fly. | Plan the route; Run the sensors; Direct the crew in trouble
Flight Engineer | E | 1F1 | hangar | You know what that noise is | You watch every gauge from the first engine to the last, and know which one is lying. | Inspect the aircraft; Calculate take-offs; Handle failures in flight
Boom Operator | E | 1B1 | runway | Thread a needle at six miles | You guide a fuel line into an aircraft that follows yours at the speed of a bullet train. | Refuel in flight; Load cargo; Care for passengers
Aircrew Flight Equipment | E | 1P0 | airdrop | Nobody checks a parachute twice | You pack, test and sign for what a crew hopes never to use. | Pack parachutes; Fit helmets and masks; Teach survival at sea
Airfield Management | E | 1C7 | runway | Your runway, your rules | You walk the pavement before dawn, so that nothing on it surprises a tyre. | Inspect runways; File flight plans; Close the field in time
Command Post | E | 1C3 | radar | The first to hear | You take the call that starts everything, and know whom to wake. | Pass on orders; Follow every flight; Run the alarm list
Aerospace Control and Warning | E | 1C5 | radar | Everything that flies has a name | You find what the radar shows, and tell fighters where to look. | Identify aircraft; Direct intercepts; Keep the picture of the sky
Special Missions Aviator | E | 1A9 | helicopter | A crew of one mind | You are eyes, hoist and engineer of a helicopter that goes where others turn back. | Run the hoist; Scan for obstacles; Care for the systems
In-Flight Refueling Planner | E | 1B4 | map | A petrol station that moves | You put tankers where thirsty aircraft will be in nine hours. | Plan tracks over oceans; Work out fuel; Answer changes overnight
Aeromedical Technician | E | 1M4 | ambulance | Intensive care with wings | You look after patients in a cabin that shakes, hums and loses pressure. | Load stretchers; Watch over patients; Turn a transport into a ward
Airborne Linguist | E | 1A8 | network | You hear what was not meant for you | You listen from the air, and say in one sentence what an hour of talk meant. | Translate by ear; Write short reports; Learn a language in a year
Flight Attendant | E | 1A6 | hangar | Service above the clouds | You look after delegations, from the safety briefing to the third coffee. | Prepare the cabin; Cook for a hundred; Lead an evacuation
Airborne Mission Systems | E | 1A3 | satellite | A computer room at speed | You keep the radar, the radios and the racks of a flying control center alive. | Start the mission systems; Repair in flight; Guard the data
Rescue Hoist Operator | E | 1H2 | helicopter | The longest rope in the service | You bring people up from a deck that will not hold still. | Guide the pilot by voice; Run the hoist; Brief swimmers
Flight Test Navigator | O | 12T | hangar | First flights have last questions | You write the plan for an aircraft that nobody has flown yet. | Plan test points; Read the instruments; Stop a test in time
Air Battle Manager | O | 13B | radar | Chess in three dimensions | You lead a dozen aircraft from a screen, and remember which of them needs fuel. | Direct aircraft; Lead a crew of controllers; Brief pilots
Airfield Operations Officer | O | 13M | tower | A small town that never closes | You are responsible for the tower, the radar room and the pavement between them. | Lead controllers; Plan the traffic; Investigate near misses
Aviation Resource Manager | E | 1C0 | map | No hour of flight is lost | You know who may fly what, until when, and with whom. | Keep flight records; Plan training; Check qualifications
Tactical Air Control | E | 1Z3 | drone | The link between boots and wings | You walk with a patrol, and talk to the aircraft above it. | Guide aircraft by radio; Read maps in the rain; Carry your own antenna
Drone Sensor Operator | E | 1U0 | drone | A steady hand on the camera | You find one truck among hundreds, and keep it in view for six hours. | Run cameras; Describe what you see; Work with the pilot
Weather Reconnaissance | E | 1W2 | weather | You fly into what others avoid | You cross a storm four times in a night, and drop instruments into its eye. | Release probes; Read pressure and wind; Warn the coast
  `),
  cyber: parse(`
Network Defense | E | 21D | servers | Find it before it finds us | You watch the networks of the service, close their gaps and hunt for intruders. | Read traffic that should not be there; Answer attacks; Test our own systems
Radio and Satellite Systems | E | 22R | dishes | A voice from anywhere | You set up the link when there is no network, and keep it when the weather turns. | Build antennas in the field; Repair radios; Point dishes at satellites
Cyber Operations Officer | O | 17S | network | Lead people who outsmart machines | You decide what to defend first, and explain it to those who don't speak code. | Plan operations; Lead analysts; Advise commanders
Software Developer | E | 1D7 | servers | Ship on Friday, sleep on Saturday | You write what crews use tomorrow, sitting beside those who will use it. | Write and test code; Talk to users; Keep old systems alive
Cable and Antenna Systems | E | 2D3 | power | Everything wireless ends in a wire | You climb masts, splice fibre and find the one cable that a digger found first. | Climb towers; Splice fibre; Survey sites
Spectrum Manager | E | 2D5 | dishes | Room for every voice | You give each radio its place, so that none talks over another. | Assign frequencies; Track down interference; Plan exercises
Data Operations | E | 2D6 | servers | Answers instead of tables | You turn what a thousand sensors say into the one number that matters. | Clean data; Build dashboards; Find patterns
Digital Network Analyst | E | 1N4 | network | The quiet half of security | You follow a trace from one machine to the next until somebody has a name. | Analyse traffic; Write reports; Work with partners
Satellite Operator | O | 13S | satellite | A desk above the clouds | You steer satellites that half the planet relies on without knowing. | Plan orbits; Answer alarms; Avoid collisions
Space Systems Operations | E | 1C6 | rocket | Eleven minutes to orbit | You count down, and watch what happens after zero. | Prepare launches; Track objects in orbit; Run ground stations
Client Systems | E | 3D1 | classroom | The most popular person in the building | You bring screens, phones and tempers back to normal. | Set up devices; Solve problems by phone; Teach users
Cyber Security Inspector | E | 3D4 | servers | Trust, and a long list | You break into our own systems with permission, and leave a report. | Test defences; Check settings; Train staff
Radar Technician | E | 2R8 | radar | You keep the sky visible | You repair the antenna that tells controllers where everybody is. | Calibrate radars; Replace transmitters; Work on mountain tops
Cryptographic Systems | E | 2C1 | network | Secrets need maintenance | You look after the keys that lock every conversation. | Issue keys; Repair devices; Keep the log
  `),
  maintenance: parse(`
Jet Engine Mechanic | E | 31J | turbine | You hear what others do not | You take engines apart, find the worn part and sign your name under the repair. | Inspect engines; Replace blades and bearings; Run engines on the test stand
Electrical Power Production | E | 33E | power | Light, wherever we stop | You run the generators of a base that did not exist last week. | Install generators; Repair switchgear; Keep the runway lit
Crew Chief | E | 2A3 | hangar | Your name is on the aircraft | You hand it to a pilot in the morning, and want it back without a scratch. | Inspect before each flight; Lead the ground crew; Launch and recover aircraft
Aircraft Hydraulics | E | 2A6 | gears | Three thousand pounds per inch | You make brakes brake and flaps flap, with a fluid that finds every gap. | Replace pumps; Find leaks; Test landing gear
Aircraft Electrician | E | 2A7 | power | Forty miles of wire | You find the broken one. | Read wiring plans; Repair harnesses; Test instruments
Avionics Technician | E | 2A9 | radar | The aircraft's nervous system | You repair what sees, hears and speaks in a cockpit. | Test radios and radars; Update software; Replace sensors
Sheet Metal Worker | E | 2A1 | gears | Rivets in a straight line | You give a wing its shape back after a bird had other plans. | Shape metal and composites; Repair skins; Control corrosion
Helicopter Mechanic | E | 2A5 | helicopter | Ten thousand parts in agreement | You balance rotors until a coffee cup stands still. | Balance rotors; Change gearboxes; Fly along on test flights
Munitions Systems | E | 2W0 | warehouse | Slow hands, clear head | You store, move and assemble what must never surprise anybody. | Inspect stocks; Assemble training rounds; Follow the checklist aloud
Aircraft Armament | E | 2W1 | jets | Trust between two people | You load under a wing at night, and read each step to your partner. | Load and unload; Repair racks; Test release systems
Vehicle Mechanic | E | 2T3 | convoy | It has to start at dawn | You keep buses, tugs and fire engines on the road. | Repair engines; Rebuild brakes; Recover breakdowns
Fire Truck Mechanic | E | 2T4 | fire | Red, loud and always ready | You service pumps and ladders that have one job, and it is urgent. | Test pumps; Repair ladders; Keep records
Metals Technology | E | 2A4 | gears | If it does not exist, you make it | You weld, turn and mill parts that nobody has made for thirty years. | Weld; Run milling machines; Read drawings
Nondestructive Inspection | E | 2A2 | monitor | You see cracks that are not there yet | You look into metal with X-rays, sound and a great deal of patience. | Take X-rays; Test with ultrasound; Decide what flies
Fuel Systems Repair | E | 2F1 | hangar | Work inside a wing | You crawl into a tank with a lamp, a mask and somebody at the hatch. | Seal tanks; Replace pumps; Watch over your partner
Ground Equipment Mechanic | E | 2A0 | power | Nothing flies without what rolls | You repair the carts that start, cool and tow aircraft. | Repair generators; Service tow bars; Keep spares
Aircraft Maintenance Officer | O | 21A | hangar | Two hundred people, forty aircraft | You decide which one flies, and who goes home on time. | Lead a squadron; Plan repairs; Answer for safety
Missile Maintenance | E | 2M0 | rocket | Silence is success | You look after machines that are best when nothing happens. | Test guidance systems; Replace parts underground; Drive convoys
Survival Equipment | E | 2A8 | airdrop | Thread, needle, life raft | You sew, patch and inflate what waits under a seat. | Repair life rafts; Sew harnesses; Test inflation
Precision Measurement | E | 2P0 | lab | A thousandth is a lot | You check the tools that check everything else. | Calibrate gauges; Measure in clean rooms; Issue certificates
Test Cell Operator | E | 2A11 | turbine | An engine bolted to the ground | You run it to full power, and listen with instruments. | Prepare engines; Read vibration; Shut down in time
Integrated Sensors | E | 2A12 | drone | Cameras that never blink | You repair the eyes of unmanned aircraft. | Clean optics; Align sensors; Test links
Composite Repair | E | 2A13 | runway | Stronger than it was | You mend a skin of carbon so well that nobody finds the place. | Cut and layer fibre; Cure in ovens; Test strength
Heavy Equipment Mechanic | E | 2T7 | construction | If it digs, you have fixed it | You repair loaders and cranes in mud, dust and snow. | Rebuild hydraulics; Change tracks; Weld buckets
Propeller Systems | E | 2A14 | hangar | Four blades, one sound | You set angles that a pilot feels but never sees. | Balance propellers; Replace seals; Test governors
Aircraft Parts Inspector | E | 2A15 | warehouse | No is a full sentence | You stop the wrong part before it reaches a wrench. | Check deliveries; Trace origins; Reject with reasons
Depot Planner | E | 2R1 | map | Next year's repairs, today | You plan when each aircraft rests, and for how long. | Forecast repairs; Order parts; Move slots
  `),
  health: parse(`
Medic | E | 41M | ambulance | Calm is a skill | You treat people in clinics, in aircraft and where there is neither. | Give first care; Help in surgery; Fly with patients
Clinical Nurse | O | 46N | clinic | Your degree, more places | You care for members and their families, and lead a team from the first month. | Plan care; Lead a ward; Teach medics
Flight Surgeon | S | 48R | monitor | Your patients wear helmets | You fly along to learn what your patients do all day. | Examine aircrews; Fly regularly; Advise commanders
Dentist | S | 47G | clinic | Smiles that pass inspection | You treat a whole base, from the recruit's first filling to the colonel's crown. | Treat patients; Lead a clinic; Prepare teams for deployment
Pharmacist | S | 43P | pharmacy | The last check before the patient | You know what goes together, and what must never meet. | Check prescriptions; Advise doctors; Manage stocks
Physical Therapist | S | 42B | track | Back on their feet | You help people run again, and tell them when not to. | Treat injuries; Plan training; Work beside athletes
Pharmacy Technician | E | 4P0 | pharmacy | Right drug, right dose, right name | You prepare, label and explain medicine. | Prepare prescriptions; Order drugs; Answer questions
Laboratory Technician | E | 4T0 | lab | Answers in a drop | You find out what a fever means before the doctor asks twice. | Draw blood; Run tests; Grow cultures
Radiology Technician | E | 4R0 | monitor | A look inside | You take the picture that settles the argument. | Take X-rays; Run scanners; Position patients gently
Dental Assistant | E | 4Y0 | clinic | Four hands are better than two | You work beside a dentist, and keep patients from counting the minutes. | Prepare instruments; Assist in treatment; Teach care
Surgical Technician | E | 4N1 | clinic | The instrument is there before the word | You prepare the room, and know each step before it comes. | Prepare operations; Pass instruments; Count everything twice
Mental Health Technician | E | 4C0 | evening | Listening is treatment | You talk with people on their worst day, and are there on the next. | Lead conversations; Run groups; Notice what is not said
Public Health Technician | E | 4E0 | lab | A good day is when nobody calls | You check kitchens, water and mosquitoes, so that the clinic stays empty. | Inspect kitchens; Test water; Trace infections
Biomedical Equipment | E | 4A2 | monitor | You repair what repairs people | You keep ventilators breathing and scanners turning. | Service devices; Calibrate monitors; Train staff
  `),
  protection: parse(`
Security Forces | E | 51S | gate | First at the gate | You protect people, aircraft and the peace of a small town with a runway in it. | Guard the base; Answer emergency calls; Work with dogs
Pararescue | E | 55R | helicopter | So that others may go home | You reach people whom nobody else can reach, treat them and bring them back. | Jump, dive and climb to a patient; Give emergency care; Lead the way out
Firefighter | E | 3E7 | fire | Everybody else runs the other way | You fight fires in houses, fuel and aircraft, and get cats off hangars. | Fight fires; Rescue crews; Inspect buildings
Explosive Ordnance Disposal | E | 3E8 | watchtower | The long walk | You go alone to the thing that everybody else has left. | Disarm explosives; Drive robots; Clear ranges
Survival Instructor | E | 1T0 | summit | Cold, wet and cheerful | You teach crews to eat, hide and wait where nothing grows. | Teach in deserts and snow; Build shelters; Run the worst week of a pilot's year
Combat Control | E | 1Z2 | airdrop | An airport in a rucksack | You arrive first, mark a strip in the grass and clear a transport to land on it. | Jump and dive; Control air traffic; Survey landing zones
Special Reconnaissance | E | 1Z4 | summit | Seen by nobody | You watch, wait and report from places that are not on the tour. | Observe; Work in small teams; Launch small drones
Combat Diver | E | 1Z5 | diver | Quiet is another element | You reach a harbour from below, and leave nothing but bubbles. | Dive by night; Search hulls; Train swimmers
Security Officer | O | 31P | watchtower | A town's police chief at twenty-five | You lead the people who guard everything. | Lead a squadron; Plan defence; Work with local police
Special Investigations | S | 71S | map | The truth has a file number | You investigate fraud, theft and worse, in civilian clothes. | Question witnesses; Secure evidence; Testify in court
Military Working Dog Handler | E | 3P1 | gate | A partner who never complains | You and your dog find what noses find, and people miss. | Train daily; Search vehicles; Care for your dog
Emergency Management | E | 3E9 | weather | The plan for the bad day | You prepare a base for floods, storms and spills. | Write plans; Run exercises; Measure contamination
  `),
  support: parse(`
Personnel Specialist | E | 61P | classroom | Everybody needs you once | You help people with moves, promotions and the form that nobody else understands. | Advise members and families; Prepare moves; Keep records right
Materiel Management | E | 2S0 | warehouse | It is here somewhere, and you know where | You run a warehouse as large as a village, and find a bolt in a minute. | Receive and issue; Count stocks; Ship overnight
Ground Transportation | E | 2T1 | convoy | Everything with wheels | You drive buses, lorries and, on a good day, the band. | Drive heavy vehicles; Lead convoys; Plan routes
Air Transportation | E | 2T2 | airdrop | Every pallet has a seat | You load people and freight, and send them off on time. | Build pallets; Check passengers; Load aircraft
Services | E | 3F1 | kitchen | An army is not the only one | You run kitchens, gyms and beds for a thousand people, and remember who is vegetarian. | Cook; Run lodging; Organise sports
Finance | E | 6F0 | classroom | Payday is your fault | You see that everybody gets what they earned, and can explain it. | Pay travel costs; Plan budgets; Answer questions
Contracting | E | 6C0 | scales | Buy well, sign once | You turn a wish into a contract, and a contract into a roof. | Write tenders; Compare offers; Watch over the work
Public Affairs | E | 3N0 | camera | Tell it before somebody else does | You write, film and photograph what the service does all day. | Photograph; Write stories; Answer the press
Band Musician | E | 3N2 | music | The loudest handshake | You play at parades, in schools and under windows of hospitals. | Rehearse daily; Play concerts; March in step
Paralegal | E | 5J0 | scales | Somebody has read the small print | You prepare cases, wills and advice, and know every form by number. | Prepare trials; Advise members; Research law
Judge Advocate | S | 51J | scales | Your first trial comes early | You advise commanders in the morning and defend a member in the afternoon. | Try cases; Advise on operations; Write wills
Chaplain | S | 52R | chapel | A door that is never locked | You are there for people of every faith and of none. | Listen; Lead services; Go along on deployments
  `),
  science: parse(`
Weather Forecaster | E | 1W0 | weather | Wrong in public, rarely | You tell a pilot what the sky will do in three hours, and sign it. | Read satellites; Brief crews; Warn of storms
Intelligence Analyst | E | 1N0 | map | One picture from a thousand pieces | You say what is likely, how likely, and what would change your mind. | Compare sources; Brief commanders; Write clearly
Imagery Analyst | E | 1N1 | satellite | Every shadow has a reason | You read photographs from above as others read a newspaper. | Interpret pictures; Measure from space; Keep a library
Signals Analyst | E | 1N2 | dishes | Noise, until you listen | You find a pattern in static, and a sender behind the pattern. | Record signals; Identify senders; Report at once
Cryptologic Linguist | E | 1N3 | network | A language in sixty-four weeks | You learn it, dream in it, and work with it. | Translate; Transcribe; Keep up the language
Intelligence Officer | O | 14N | map | The question behind the question | You lead analysts, and stand up when the room wants an answer. | Lead analysts; Advise crews; Plan what to find out
Physicist | O | 61D | lab | Theory with a deadline | You test what physics allows, and tell engineers before they build it. | Run experiments; Write reports; Lead projects
Chemist | O | 61C | lab | Small amounts, large questions | You find out what is in it. | Analyse samples; Develop materials; Advise emergency teams
Weather Officer | O | 15W | weather | Command asks the sky, you answer | You lead forecasters, and say no to a flight in good time. | Lead forecasters; Brief commanders; Study space weather
  `),
  engineering: parse(`
Civil Engineer | O | 32E | construction | A base in ninety days | You build runways, roofs and pipes, with people who have done it before. | Plan buildings; Lead crews; Repair runways under pressure
Structural Craftsman | E | 3E3 | construction | Walls, in the right place | You build with wood, steel and whatever the ship brought. | Frame buildings; Pour concrete; Weld steel
Pavements and Equipment | E | 3E2 | construction | Flat is harder than it looks | You lay the runway that two hundred tons will land on. | Run graders and pavers; Fill craters; Clear snow
Water and Fuel Systems | E | 3E4 | gears | You notice it when it stops | You keep water clean and fuel moving. | Purify water; Repair pumps; Lay pipes
Electrical Systems | E | 3E0 | power | One switch, a whole base | You build and repair the network that everything hangs on. | Climb poles; Repair lines; Plan networks
Heating and Cooling | E | 3E1 | gears | Seventy degrees in any desert | You keep servers cool, patients warm and kitchens cold. | Install systems; Find leaks; Save energy
Engineering Assistant | E | 3E5 | map | Measure twice, build once | You survey the ground before anybody digs. | Survey; Draw plans; Test soil
Aerospace Engineer | O | 62E | rocket | It flies because you were careful | You design, test and improve what leaves the ground. | Design parts; Run wind tunnels; Lead contractors
Project Manager | O | 63A | classroom | On time is a feature | You bring engineers, money and users into one room, and out again with a plan. | Plan projects; Manage contracts; Report honestly
  `),
}
