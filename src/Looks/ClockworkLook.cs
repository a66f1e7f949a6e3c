/*
 * Wires the controls of one page to timers, routines, tweens, a pool and two scenes. Fill sets
 * everything up; the routines it starts on the page's panel then run on by themselves, while
 * clicks drive the clock, the moths and the rooms. Clock.Scale and the flags on the world's roots
 * reach beyond this page.
 */
using System.Collections;
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>What runs on time: timers, routines, tweens, pools, and the change from scene to scene.</summary>
public sealed class ClockworkLook() : PageLook("ClockworkView")
{
    private const int Lamps = 5, MostMoths = 4;

    private int _strokes;
    private TemplatePool _moths = null!;

    protected override void Fill()
    {
        _strokes = 0;
        Timers.Repeat(1, 1, 0, () => Find<Label>("strokes").Text = $"{++_strokes}");
        var panel = Page.Get<Panel>()!;
        panel.StartRoutine(LightLamps());
        panel.StartRoutine(ShowClocks());
        Find<Toggle>("hold").OnChange.Add(() => Clock.Scale = Find<Toggle>("hold").Value ? 0 : 1);

        var moth = Find<Sprite>("moth").Object;
        _moths = new("moths", moth, prepared: 2, limit: MostMoths);
        Find<Button>("btn_moth").onClick = _ => LetOut(moth);

        // Whatever stands in the world now, the page included, outlives a change of rooms; Enter
        // still needs its label afterwards. A room's camera is made later and gets no such flag
        // here.
        foreach (var root in World.Roots) root.SurvivesSceneChange = true;
        AddRoom("attic", Color.Bytes(96, 62, 44));
        AddRoom("cellar", Color.Bytes(30, 44, 78));
    }

    public override IEnumerable Try(Visitor visitor)
    {
        for (var frame = 0; frame < 65; frame++) yield return null;
        visitor.Expect(_strokes == 2);

        yield return visitor.Click(Find<Toggle>("hold").Transform.Position);
        for (var frame = 0; frame < 65; frame++) yield return null;
        // The same number of frames brought two strokes before, so an unchanged count shows that
        // the timer obeys the scale.
        visitor.Expect(_strokes == 2);
        yield return visitor.Click(Find<Toggle>("hold").Transform.Position);

        for (var moth = 0; moth < MostMoths + 2; moth++) yield return visitor.Click(Find<Button>("btn_moth").Transform.Position);
        // Six clicks meet a limit of four; the flights, four seconds long, must outlast the clicks
        // for the count to hold.
        visitor.Expect(_moths.OutCount == MostMoths);

        yield return visitor.Click(Find<Button>("btn_attic").Transform.Position);
        for (var frame = 0; frame < 3; frame++) yield return null;
        visitor.Expect(World.Find("attic") != null && Find<Label>("room").Text == "You are in the attic.");
    }

    private IEnumerator LightLamps()
    {
        // A lamp is lit again after 5 · 0.5 = 2.5 s, while its fade ends at 0.5 + 1.5 = 2 s; with
        // fewer than four lamps the fade would run into the next lighting.
        for (var lamp = 0; ; lamp = (lamp + 1) % Lamps)
        {
            var light = Find<Sprite>($"lamp{lamp}");
            light.Alpha = 1;
            yield return Wait.Seconds(0.5f);
            Tweens.Alpha(light.Object, 0.3f, 1.5f);
        }
    }

    private IEnumerator ShowClocks()
    {
        for (; ; )
        {
            Find<Label>("clocks").Text = $"game {Clock.Time:0.0} s, real {Clock.RealTime:0.0} s";
            yield return null;
        }
    }

    /// <summary>One too many calls the one back that has been out longest.</summary>
    private void LetOut(SceneObject model)
    {
        var moth = _moths.Take(model.Parent);
        moth.Transform.LocalPosition = model.Transform.LocalPosition;
        // Flies to the mirror image through the parent's origin, up to 20 higher or lower: from
        // (-200, 50) to (200, -50), give or take 20 in height.
        Tweens.MoveLocal(moth, -model.Transform.LocalPosition + new Vector3(0, Randomizer.Range(-20f, 20f), 0), 4).Ease(Easing.EaseInOut).Then(() => _moths.Return(moth));
    }

    private void AddRoom(string name, Color light)
    {
        Scenes.Add(name, () =>
        {
            var camera = new SceneObject(name).Add<Camera>();
            camera.Mask = 0;
            camera.Clear = ClearKind.ColorAndDepth;
            camera.ClearColor = light;
            camera.Depth = 1;
        });
        Find<Button>("btn_" + name).onClick = _ => Page.Get<Panel>()!.StartRoutine(Enter(name));
    }

    private IEnumerator Enter(string room)
    {
        yield return Scenes.Enter(room);
        Find<Label>("room").Text = $"You are in the {room}.";
    }
}
