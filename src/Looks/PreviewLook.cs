using System.Collections;
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>Models on a panel: one drawn on a picture by a camera of its own, one standing before the widgets. Dragging turns them.</summary>
public sealed class PreviewLook : Look
{
    private SceneObject _panel = null!, _pictured = null!, _standing = null!;

    public override void Show()
    {
        _panel = new("preview", UIRoot.Create().Object);
        _panel.Add<Panel>();
        Add("paper", 0, 900, 600, paper => (paper.Texture, paper.Color) = (new Texture("white", 1, 1, [255, 255, 255, 255]), Color.Bytes(238, 222, 192)));

        _pictured = Cast.Enter(Cast.Heroes[0], new(500, 0, 0), 180, "idel");
        _pictured.SetLayer(Layers.Model);
        Watch(_pictured, "picture", -210);

        _standing = Cast.Enter(Cast.Heroes[0], default, 180, "run");
        _standing.SetParent(_panel);
        _standing.SetLayer(Layers.Viewport);
        (_standing.Transform.LocalPosition, _standing.Transform.LocalScale) = (new(210, -180, -200), new(230));
        _standing.Transform.LocalEuler = new(0, 180, 0);
        _standing.Add<DragToRotate>();
    }

    public override IEnumerable Try(Visitor visitor)
    {
        foreach (var (model, x) in new[] { (_pictured, 270f), (_standing, 690f) })
        {
            yield return null;
            (visitor.Input.Pointer, visitor.Input.PointerHeld) = (new(x, 320), true);
            yield return null;
            for (var way = 0; way < 5; way++) { visitor.Input.Pointer += new Vector2(8, 0); yield return null; }
            visitor.Input.PointerHeld = false;
            yield return null;
            visitor.Expect(model.Transform.Euler.Y is > 150 and < 175, $"{model.Name} turned a little, not to {model.Transform.Euler.Y}");
        }
    }

    private void Watch(SceneObject model, string name, float x)
    {
        var camera = new SceneObject(name + " camera").Add<Camera>();
        (camera.Size, camera.Mask, camera.Clear, camera.ClearColor) = (1, Layers.Mask(Layers.Model), ClearKind.ColorAndDepth, Color.Bytes(206, 182, 142));
        camera.Target = new(name, 720, 960);
        camera.Transform.Position = model.Transform.Position + new Vector3(0, 0.8f, -10);
        var handle = Add(name, x, 360, 480, picture => picture.Texture = camera.Target).Object;
        handle.Add<BoxCollider>().Size = new(360, 480, 0);
        handle.Add<DragToRotate>().Target = model.Transform;
    }

    private Picture Add(string name, float x, int width, int height, Action<Picture> set)
    {
        var picture = new SceneObject(name, _panel).Add<Picture>();
        (picture.Width, picture.Height, picture.Depth) = (width, height, name == "paper" ? 0 : 1);
        picture.Transform.LocalPosition = new(x, 0, 0);
        set(picture);
        return picture;
    }
}
