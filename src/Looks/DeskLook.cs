/*
 * Fills a page with facts about the device and wires its buttons to the clipboard, the microphone,
 * the vibration and the picture chooser. Recording is a toggle whose result becomes the clip of
 * the page's one speaker. A chosen picture goes to Hang, which writes it to a file and starts
 * ShowKept to read it back and show it. Try plays the same path with a headless device that is
 * given its voice and picture beforehand.
 */
using System.Collections;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>What reaches beyond the window: the machine's facts, its clipboard, microphone and pictures, and the files and values that stay.</summary>
public sealed class DeskLook() : PageLook("DeskView")
{
    private const string Visits = "Desk.Visits", Portrait = "desk/portrait.png";
    /// <summary>
    /// Recording and playback share this rate; if they differed, the voice would play too fast or
    /// too slowly.
    /// </summary>
    private const int VoiceRate = 8000;

    private AudioSource _speaker = null!;
    private bool _isRecording;

    protected override void Fill()
    {
        Page.Add<AudioListener>();
        // Must come before the buttons are wired, because the handler of btn_play binds to the
        // object that the field holds at that moment.
        _speaker = Page.Add<AudioSource>();
        var device = App.Device;
        Write("model", device.Model);
        Write("system", device.System);
        Write("battery", $"{device.Battery:P0}");
        Write("network", device.Network == Reachability.None ? "none" : "there");
        // Counts up before the label is written, so a first visit shows 1.
        App.Settings.SetInt(Visits, App.Settings.GetInt(Visits) + 1);
        Write("visits", $"Visits to this desk: {App.Settings.GetInt(Visits)}");

        OnClick("btn_copy", () => App.Input.Clipboard = Letter.Text);
        OnClick("btn_paste", () => Letter.Text = App.Input.Clipboard);
        OnClick("btn_record", Record);
        OnClick("btn_play", _speaker.Play);
        OnClick("btn_shake", device.Vibrate);
        OnClick("btn_choose", () => device.ChoosePicture(Hang));
    }

    public override IEnumerable Try(Visitor visitor)
    {
        // Works only with the headless device; on another one the cast throws.
        var device = (HeadlessDevice)App.Device;
        yield return visitor.Click(Letter.Transform.Position);
        yield return visitor.Type("Dear moth");
        yield return visitor.Click(Place("btn_copy"));
        visitor.Expect(visitor.Input.Clipboard == "Dear moth");
        // 8000 bytes are 4000 samples of 16 bits, which at 8000 samples a second last the 0.5
        // seconds expected below.
        device.Voice = new byte[VoiceRate];
        yield return visitor.Click(Place("btn_record"));
        yield return visitor.Click(Place("btn_record"));
        yield return visitor.Click(Place("btn_play"));
        visitor.Expect(_speaker.IsPlaying && _speaker.Clip!.Length == 0.5f);
        device.Picture = PictureFile.EncodePng(BuiltInPictures.Ring);
        yield return visitor.Click(Place("btn_choose"));
        // The picture is read back by a routine, so it needs some steps before it can be checked.
        for (var frame = 0; frame < 3; frame++) yield return null;
        visitor.Expect(Find<Picture>("portrait").Texture!.Width == BuiltInPictures.Ring.Width);
        yield return visitor.Click(Place("btn_shake"));
        visitor.Expect(device.Vibrations == 1);
    }

    private TextInput Letter => Find<TextInput>("letter");

    private void Record()
    {
        // Flips first, so the rest of the method sees the new state: the first click starts, the
        // second stops and makes the clip.
        _isRecording = !_isRecording;
        Find<Button>("btn_record").label!.Text = _isRecording ? "Stop" : "Record";
        if (_isRecording) App.Device.StartRecording(VoiceRate);
        else _speaker.Clip = AudioClip.FromPcm16("voice", App.Device.StopRecording(), VoiceRate);
    }

    /// <summary>Keeps the chosen picture as a file, and shows what was kept.</summary>
    private void Hang(byte[]? chosen)
    {
        // Without a picture the kept file and the page stay as they are.
        if (chosen == null) return;
        Files.Write(Portrait, chosen);
        Page.Get<Panel>()!.StartRoutine(ShowKept());
    }

    private IEnumerator ShowKept()
    {
        var file = HttpCall.Get("file://" + Portrait);
        yield return file;
        var portrait = Find<Picture>("portrait");
        portrait.Texture = file.Picture;
        portrait.Object.SetActive(true);
        Find<Label>("empty").Object.SetActive(false);
    }

    private void OnClick(string button, Action action) => Find<Button>(button).onClick = _ => action();

    private System.Numerics.Vector3 Place(string button) => Find<Button>(button).Transform.Position;

    private void Write(string label, string text) => Find<Label>(label).Text = text;
}
