import { sandboxPage } from "@sandbox/backend/sandboxPage";

/** Another site's page that shows the appointment wizard in an overlay, and does what the wizard tells it. */
export const embeddedWizardPage = sandboxPage(
  "The appointment wizard in another page",
  `<button id="open">Book advice</button> <button id="close" hidden>Close</button>
<div id="overlay"></div>
<h2>What the wizard has said, newest first</h2><pre id="said"></pre>
<script type="module">
  const [open, close, overlay, said] = ["open", "close", "overlay", "said"].map((id) => document.getElementById(id));
  let isTouched = false;

  function show(path) {
    const frame = Object.assign(document.createElement("iframe"), { title: "Appointment", width: 390, height: 700 });
    frame.style = "max-width: 100%; margin-top: 1rem; border: 0; outline: 1px solid #ccc";
    if (path) frame.src = "/app/#" + path;
    overlay.replaceChildren(...(path ? [frame] : []));
    close.hidden = !path;
    isTouched = false;
  }

  open.onclick = () => show("/timendo/new");
  close.onclick = () => (!isTouched || confirm("What you have typed will be lost.")) && show();

  addEventListener("message", ({ source, data }) => {
    const frame = overlay.firstChild;
    if (!frame || source !== frame.contentWindow || typeof data !== "string") return;
    said.prepend(data + "\\n");
    if (data.startsWith("timendoForm")) isTouched = data === "timendoFormTouched";
    if (data.startsWith("timendoHeight=")) frame.height = Number(data.split("=")[1]);
    if (data === "timendoRequestCloseOverlay") show();
  });
</script>`,
);
