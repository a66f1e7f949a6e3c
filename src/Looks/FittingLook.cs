/*
 * Puts a role model on a stand inside an interface page, where one button switches its clip and
 * another turns it. Try also drags across the wall and expects the stand to turn with it.
 */
using System.Collections;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>A model shown on a panel, between its widgets.</summary>
public sealed class FittingLook() : PageLook("FittingView")
{
    private SceneObject Stand => Page.Find("wall/stand")!;

    protected override void Fill()
    {
        var file = Path.Combine(App.Platform.PackagedFolder, "Model/Role/100001/Model/100001.assetbundle");
        var keeper = SceneObject.Copy((SceneObject)Bundle.Open(file).Main!, Stand);
        keeper.Transform.LocalScale = new(185);
        // The model's own half turn stays fixed; button and drag turn the stand around it.
        keeper.Transform.LocalEuler = new(0, 180, 0);
        var clips = keeper.GetBelow<ClipAnimation>()!;
        clips.Play("idel");
        Page.Get<Button>("btn_wave")!.onClick = _ => clips.Play(clips.IsPlayingClip("victory") ? "idel" : "victory");
        Page.Get<Button>("btn_left")!.onClick = _ => Stand.Transform.Turn(new(0, 45, 0));
    }

    public override IEnumerable Try(Visitor visitor)
    {
        yield return visitor.Click(Page.Find("btn_left")!.Transform.Position);
        visitor.Expect(MathF.Round(Stand.Transform.LocalEuler.Y) == 45);

        var wall = Page.Find("wall")!.Transform.Position;
        yield return visitor.Drag(wall, wall + new System.Numerics.Vector3(-0.3f, 0, 0));
        // The click has left the stand at 45 degrees, so the drag to the left must add more than
        // 15.
        visitor.Expect(Stand.Transform.LocalEuler.Y > 60);
    }
}
