using System.Collections;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>A model shown on a panel, between its widgets.</summary>
public sealed class FittingLook : Look
{
    private SceneObject _page = null!;

    private SceneObject Stand => _page.Find("wall/stand")!;

    public override void Show()
    {
        _page = InterfaceArt.Open("Look/FittingView");
        var file = Path.Combine(App.Platform.PackagedFolder, "Model/Role/100001/Model/100001.assetbundle");
        var keeper = SceneObject.Copy((SceneObject)Bundle.Open(file).Main!, Stand);
        keeper.Transform.LocalScale = new(185);
        keeper.Transform.LocalEuler = new(0, 180, 0);
        var clips = keeper.GetBelow<ClipAnimation>()!;
        clips.Play("idel");
        _page.Get<Button>("btn_wave")!.onClick = _ => clips.Play(clips.IsPlayingClip("victory") ? "idel" : "victory");
        _page.Get<Button>("btn_left")!.onClick = _ => Stand.Transform.Turn(new(0, 45, 0));
    }

    public override IEnumerable Try(Visitor visitor)
    {
        yield return visitor.Click(_page.Find("btn_left")!.Transform.Position);
        visitor.Expect(MathF.Round(Stand.Transform.LocalEuler.Y) == 45);

        var wall = _page.Find("wall")!.Transform.Position;
        yield return visitor.Drag(wall, wall + new System.Numerics.Vector3(-0.3f, 0, 0));
        visitor.Expect(Stand.Transform.LocalEuler.Y > 60);
    }
}
