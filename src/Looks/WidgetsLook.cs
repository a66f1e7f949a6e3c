/*
 * Wires a page of widgets to each other and to one talking label, and checks them by clicks,
 * typing and drags. Fill sets the callbacks once; from then on the slider drives the fuel bar, the
 * tabs fill the notice grid, and slots take what is dropped on them. The boss bar has its state in
 * two fields that Poke changes and shows. A routine on the page's panel keeps the cooldown shade
 * turning.
 */
using System.Collections;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>Every kind of widget on one page, all of them alive.</summary>
public sealed class WidgetsLook() : PageLook("WidgetsView")
{
    /// <summary>
    /// The outer index is the tab's place in Tabs, so both must keep the same order. Each set needs
    /// at least one notice, because ShowNotices divides by its length.
    /// </summary>
    private static readonly (string Title, string Info)[][] Notices =
    [
        [("Singing kettle", "Dusk, by the well. Bring a cup"), ("Night market", "Opens when the moths do"), ("Bridge closed", "The troll is on holiday"),
            ("Soup contest", "Last year's winner still glows"), ("Choir practice", "Owls welcome, mice at own risk")],
        [("One left glove", "Answers to Gerald"), ("A shadow", "Tall, polite, last seen at noon"),
            ("My patience", "Near the post office"), ("Umbrella", "It may have flown home")],
        [("A right glove", "Looks lonely"), ("Somebody's echo", "Keeps repeating the address"),
            ("A key", "Fits nothing so far"), ("Two umbrellas", "Nesting, do not disturb")],
    ];

    /// <summary>
    /// The share left of the boss's current layer, from 0 to 1; the field below counts the layers,
    /// the current one included.
    /// </summary>
    private float _bossHealth = 0.62f;
    private int _bossLayers = 3;

    protected override void Fill()
    {
        Find<Button>("btn_locked").isEnabled = false;
        Find<Button>("btn_hit").onClick = _ => Poke();
        // Setting the slider raises its OnChange, and that callback updates the fuel bar.
        Find<Button>("btn_oil").onClick = _ => Find<Slider>("glow").Value += 0.1f;
        foreach (var round in (string[])["btn_help", "btn_add", "btn_minus", "btn_back"])
            Find<Button>(round).onClick = go => Say($"You pressed {go.Name}. It liked that.");
        // Fuel is what the glow leaves over: a glow of 0.8 gives 0.2, the value Try expects after
        // one press of the oil button.
        Find<Slider>("glow").OnChange.Add(() => Find<ProgressBar>("fuel").Value = 1 - Find<Slider>("glow").Value);
        Find<PopupList>("oil").OnChange.Add(() => Say($"{Find<PopupList>("oil").Value}? A bold choice."));
        Find<TextInput>("title").OnChange.Add(() => Say($"Good evening, {Find<TextInput>("title").Text}."));

        foreach (var (i, tab) in Tabs.Index())
            tab.OnChange.Add(() => { if (tab.Value) ShowNotices(Notices[i]); });
        foreach (var slot in Page.GetAllBelow<UIWidgetContainer>().Where(container => container.Name.StartsWith("slot")))
            slot.onDrop = PutInto;
        // The same health is passed as old and new value, so the bar starts without a loss to
        // show; the written percentage has to match the field.
        Find<UIBloodBar>("boss").SetValue("Gloom", "62%", _bossHealth, _bossHealth, _bossLayers, 30);
        Page.Get<Panel>()!.StartRoutine(CoolDown(Find<Sprite>("cooldown")));
    }

    public override IEnumerable Try(Visitor visitor)
    {
        yield return visitor.Click(Find<Button>("btn_oil").Transform.Position);
        visitor.Expect(Math.Abs(Find<ProgressBar>("fuel").Value - 0.2f) < 0.001f);

        yield return visitor.Click(Find<Button>("btn_locked").Transform.Position);
        yield return visitor.Click(Find<Toggle>("tab_lost").Transform.Position);
        visitor.Expect(!Find<Toggle>("tab_news").Value);
        // Row 0 now shows the first notice of the second set, which proves that the tab's index
        // reached Notices.
        visitor.Expect(Find<Grid>("grid").Object.Get<Label>("0/title")!.Text == "One left glove");

        yield return visitor.Click(Find<UICheckboxX>("long").Transform.Position);
        visitor.Expect(!Find<UICheckboxX>("short").isChecked);

        yield return visitor.Click(Find<PopupList>("oil").Transform.Position);
        visitor.Expect(Find<PopupList>("oil").IsOpen);
        // The entries are looked up below the page only after the click above has opened the list.
        yield return visitor.Click(Page.Find("drop-down/1")!.Transform.Position);
        visitor.Expect(Find<PopupList>("oil").Value == "Candle ends");

        yield return visitor.Click(Find<TextInput>("title").Transform.Position);
        yield return visitor.Type("Old Wick");
        visitor.Expect(Find<Label>("says").Text == "Good evening, Old Wick.");

        yield return visitor.Drag(Find<DragItem>("lantern").Transform.Position, Find<UIWidgetContainer>("slot3").Transform.Position);
        visitor.Expect(Find<DragItem>("lantern").Object.Parent!.Name == "slot3");

        var list = Find<ScrollView>("list");
        // The row's place is read before the drag, which then pulls it up by half a world unit and
        // must carry the list along.
        var row = Find<Grid>("grid").Object.Find("3")!.Transform.Position;
        yield return visitor.Drag(row, row + new System.Numerics.Vector3(0, 0.5f, 0));
        visitor.Expect(list.Position.Y > 0.1f);
    }

    private IEnumerable<Toggle> Tabs => [Find<Toggle>("tab_news"), Find<Toggle>("tab_lost"), Find<Toggle>("tab_found")];

    /// <summary>
    /// Takes 0.23 from the boss. When a layer runs out, the rest of the blow carries over into the
    /// next: 0.62, 0.39, 0.16, then -0.07 becomes 0.93 and three layers become two. On the last
    /// layer the health stops at 0.
    /// </summary>
    private void Poke()
    {
        var before = _bossHealth;
        _bossHealth -= 0.23f;
        if (_bossHealth <= 0 && _bossLayers > 1)
        {
            _bossHealth++;
            _bossLayers--;
        }
        _bossHealth = Math.Max(0, _bossHealth);
        Find<UIBloodBar>("boss").SetValue("Gloom", $"{_bossHealth * 100:0}%", _bossHealth, before, _bossLayers, 30);
        Say("The Gloom sulks a little.");
    }

    private void ShowNotices((string Title, string Info)[] notices)
    {
        var grid = Find<Grid>("grid").Object;
        foreach (var (i, row) in grid.Children.Index())
        {
            // The notices repeat when the grid has more rows than the set has entries: with four
            // notices, row 4 shows notice 0 again.
            row.Get<Label>("title")!.Text = notices[i % notices.Length].Title;
            row.Get<Label>("info")!.Text = notices[i % notices.Length].Info;
        }
        // Another set starts from the top, wherever the last one had been scrolled to.
        Find<ScrollView>("list").ResetPosition();
    }

    private void PutInto(SceneObject slot, SceneObject carried)
    {
        carried.SetParent(slot);
        // This must follow the change of parent, since the local position is measured from the
        // slot.
        carried.Transform.LocalPosition = default;
        Say($"The {carried.Name} likes it here.");
    }

    private static IEnumerator CoolDown(Sprite shade)
    {
        // The shade starts at 0.7 and loses a sixth of the frame's time each frame; once it has
        // reached 0 it begins again at 1. The loop has no end, and the yield is what hands control
        // back each frame.
        for (var left = 0.7f; ; left = left <= 0 ? 1 : left - Clock.Delta / 6)
        {
            shade.FillAmount = left;
            yield return null;
        }
    }

    private void Say(string text) => Find<Label>("says").Text = text;
}
