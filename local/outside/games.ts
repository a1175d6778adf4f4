import { HttpError } from '../server/HttpError.ts'
import { Reply } from '../server/service.ts'

/** What the app writes into a game's page once it has loaded: who plays. */
const GREETING = `
function greet() {
  var name = (window.firstName || '').trim()
  document.getElementById('player').textContent = name ? 'Player: ' + name : ''
}
setInterval(greet, 500)`

const pageOf = (title: string, rules: string, script: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body {
    display: flex; flex-direction: column; gap: 20px; box-sizing: border-box; min-height: 100vh;
    margin: 0; padding: 24px; color: #fff; background: #1b2632; font: 18px/1.4 system-ui, sans-serif;
    text-align: center;
  }
  h1 { margin: 0; font-size: 26px }
  #player { min-height: 1.4em; color: #8fd8fa }
  #task { flex: 1; display: flex; align-items: center; justify-content: center; font-size: 64px }
  #choices { display: grid; grid-template-columns: 1fr 1fr; gap: 12px }
  button:only-child { grid-column: 1 / -1 }
  button {
    padding: 16px; border: 0; border-radius: 8px; color: #fff; background: #0a78b4; font: inherit;
  }
</style>
<h1>${title}</h1>
<div>${rules}</div>
<div id="player"></div>
<div id="task" aria-live="polite"></div>
<div id="choices"></div>
<script>${GREETING}
var task = document.getElementById('task')
var choices = document.getElementById('choices')
function offer(texts, onChoice) {
  choices.replaceChildren.apply(choices, texts.map(function (text) {
    var button = document.createElement('button')
    button.textContent = text
    button.onclick = function () { onChoice(text) }
    return button
  }))
}
${script}
</script>
</html>
`

const ALPHABET = `
var words = ('Alfa Bravo Charlie Delta Echo Foxtrot Golf Hotel India Juliett Kilo Lima Mike November ' +
  'Oscar Papa Quebec Romeo Sierra Tango Uniform Victor Whiskey X-ray Yankee Zulu').split(' ')
var ROUNDS = 10
function play() {
  var round = 0, right = 0, start = Date.now()
  function next() {
    if (round === ROUNDS) {
      task.textContent = right + ' of ' + ROUNDS
      offer([Math.round((Date.now() - start) / 1000) + ' seconds. Again?'], play)
      return
    }
    round += 1
    var answers = words.slice().sort(function () { return Math.random() - 0.5 }).slice(0, 4)
    var answer = answers[Math.floor(Math.random() * 4)]
    task.textContent = answer[0]
    offer(answers, function (choice) {
      if (choice === answer) right += 1
      next()
    })
  }
  next()
}
task.textContent = 'A–Z'
offer(['Start'], play)`

const SCRAMBLE = `
var best
function play() {
  var green = 0
  var light = function (color) { task.style.color = color }
  task.textContent = '●'
  light('#ea6348')
  var timer = setTimeout(function () {
    green = performance.now()
    light('#13d273')
  }, 1000 + 3000 * Math.random())
  offer(['Go!'], function () {
    clearTimeout(timer)
    light('#fff')
    var time = Math.round(performance.now() - green)
    if (green) best = Math.min(best || time, time)
    task.textContent = green ? time + ' ms' : 'Too early'
    offer([best ? 'Best: ' + best + ' ms. Again?' : 'Again?'], play)
  })
}
task.textContent = '●'
offer(['Start'], play)`

const GAMES = new Map([
  ['alphabet', pageOf('Alfa to Zulu', 'Which word stands for the letter?', ALPHABET)],
  ['scramble', pageOf('Scramble', 'Press as soon as the light turns green.', SCRAMBLE)],
])

export function gamePage(name: string): Reply {
  const page = GAMES.get(name)
  if (!page) throw new HttpError(404, `There is no game ${name}`)
  return new Reply(200, 'text/html; charset=utf-8', page)
}
