/*
 * Shows the same hero twice and lets both be turned by dragging. The pictured one stands far off
 * on a layer of its own, where the camera made by Watch draws it into the texture of a Picture;
 * the other hangs among the widgets. Try drags across each and checks its turn.
 */
using System.Collections;
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>Models on a panel: one drawn on a picture by a camera of its own, one standing before the widgets. Dragging turns them.</summary>
public sealed class PreviewLook() : PageLook("PreviewView")
{
    private SceneObject _pictured = null!, _standing = null!;

    protected override void Fill()
    {
        _pictured = Cast.Enter(Cast.Heroes[0], new(500, 0, 0), 180, "idel");
        _pictured.SetLayer(Layers.Model);
        Watch(_pictured, Find<Picture>("picture"));

        _standing = Cast.Enter(Cast.Heroes[0], default, 180, "run");
        // The parent comes first, since the position and scale below are meant to count from the
        // stand.
        _standing.SetParent(Find<Sprite>("right").Object.Find("stand"));
        _standing.SetLayer(Layers.Viewport);
        _standing.Transform.LocalPosition = new(0, 0, -200);
        _standing.Transform.LocalScale = new(190);
        _standing.Add<DragToRotate>();
    }

    public override IEnumerable Try(Visitor visitor)
    {
        foreach (var (model, mirror) in new[] { (_pictured, "picture"), (_standing, "right") })
        {
            yield return null;
            var middle = Find<Widget>(mirror).Transform.Position;
            yield return visitor.Drag(middle, middle + new Vector3(40 * UIRoot.UnitSize, 0, 0));
            // Both begin at 180 degrees, so a drag of 40 units must turn them by more than 5 and
            // less than 30.
            visitor.Expect(model.Transform.Euler.Y is > 150 and < 175, $"{model.Name} turned a little, not to {model.Transform.Euler.Y}");
        }
    }

    private static void Watch(SceneObject model, Picture shown)
    {
        var camera = new SceneObject("mirror").Add<Camera>();
        camera.Size = 1.05f;
        camera.Mask = Layers.Mask(Layers.Model);
        camera.Clear = ClearKind.ColorAndDepth;
        camera.ClearColor = Color.Bytes(40, 44, 88);
        // Twice the picture's width and height, which gives four drawn pixels for each unit of its
        // area.
        camera.Target = new("mirror", shown.Width * 2, shown.Height * 2);
        camera.Transform.Position = model.Transform.Position + new Vector3(0, 0.8f, -10);
        shown.Texture = camera.Target;
        // The Picture must already carry a DragToRotate in the panel; without one this line
        // throws.
        shown.Get<DragToRotate>()!.Target = model.Transform;
    }
}
