using System.Globalization;
using System.Numerics;
using System.Text;
using com.world.bases;
using Lanternvale.ContentBuilder.Maps.Painting;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>The scene that shows a map: its camera, and the far layer that carries the picture in pieces.</summary>
internal sealed class SceneMaker(MapPlan plan, Mood mood)
{
    /// <summary>What a window of 720 rows shows one to one; larger ones make it softer.</summary>
    public const int PixelsPerUnit = 112;

    private const int Piece = 512;
    private const int BehindAll = -1000;

    /// <summary>Pieces reach over each other by a pixel, so that no gap shows between them.</summary>
    private const int Overlap = 1;

    public (SceneObject Scene, List<Window> Pieces) Make()
    {
        var scene = SceneObject.CreateTemplate("Scene");
        AddCamera(scene);
        var far = new SceneObject("far", new SceneObject("Stages", new SceneObject("Map", scene)));
        _ = new SceneObject("camera", far);
        var width = (int)(plan.Layout.Picture.X * PixelsPerUnit);
        var height = (int)(plan.Layout.Picture.Y * PixelsPerUnit);
        var pieces = new List<Window>();
        for (var low = 0; low < height; low += Piece)
            for (var left = 0; left < width; left += Piece)
                pieces.Add(new($"{pieces.Count}", left, low, Math.Min(Piece, width - left) + Overlap, Math.Min(Piece, height - low) + Overlap));
        foreach (var piece in pieces) AddPiece(far, piece);
        return (scene, pieces);
    }

    private void AddPiece(SceneObject far, Window window)
    {
        var piece = new SceneObject(window.Name, far).Add<WorldSprite>();
        piece.SortingOrder = BehindAll;
        piece.Blend = Blend.Solid;
        piece.Texture = new(window.Name, 1, 1); // a scene only names its pictures
        var size = new Vector2(window.Width, window.Height);
        piece.Size = size / PixelsPerUnit;
        piece.Transform.LocalPosition = new((new Vector2(window.Left, window.Low) + size / 2) / PixelsPerUnit - plan.Layout.Picture / 2, 0);
    }

    private void AddCamera(SceneObject scene)
    {
        var eye = new SceneObject("Main Camera", scene) { Tag = "MainCamera" };
        eye.Transform.LocalEuler = new(Eye.Pitch, -45, 0);
        var camera = eye.Add<Camera>();
        camera.Size = 3.2f;
        camera.Clear = ClearKind.ColorAndDepth;
        camera.ClearColor = Color.Black;
        var light = eye.Add<MapLight>();
        var toSun = mood.ToSun;
        light.SunDirection = -(Layout.Right * toSun.X + new Vector3(-Layout.Right.X, 0, Layout.Right.Z) * toSun.Z + Vector3.UnitY * toSun.Y);
        light.Sun = ToColor(mood.Sun * 1.15f);
        light.Sky = ToColor(mood.Sky);
        light.Ground = ToColor(mood.Ground);

        static Color ToColor(Vector3 color) => new(color.X, color.Y, color.Z);
    }

    /// <summary>One effect a line: its name, then place, turn and size on the far layer.</summary>
    public string EffectList()
    {
        var list = new StringBuilder();
        foreach (var effect in plan.Site.Effects)
        {
            var place = new Vector2(effect.At.X, effect.At.Z * Eye.Sin + effect.At.Y * Eye.Cos) - plan.Layout.Picture / 2;
            list.AppendLine(CultureInfo.InvariantCulture,
                $"{effect.Name}:{place.X:0.##},{place.Y:0.##},-1,0,0,0,{effect.Size:0.##},{effect.Size:0.##},{effect.Size:0.##}");
        }
        return list.ToString();
    }
}
