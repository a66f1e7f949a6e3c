using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>Everybody who lives in the valley, in rows.</summary>
public sealed class ModelsLook : Look
{
    private static readonly string[][] Rows =
    [
        ["Role/100001", "Role/100002", "Role/100003", "Monster/500001", "Monster/400001"],
        ["Npc/200001", "Npc/200002", "Npc/200003", "Npc/200004", "Npc/200005"],
        ["Monster/300001", "Monster/300002", "Monster/300003", "Monster/300004", "Monster/300005"],
        ["Monster/300006", "Monster/300010", "Monster/300007", "Monster/300009", "Monster/300008"],
    ];

    public override void Show()
    {
        var camera = new SceneObject("camera") { Tag = "MainCamera" }.Add<Camera>();
        (camera.Size, camera.Clear, camera.ClearColor, camera.Mask) = (4.4f, ClearKind.ColorAndDepth, Color.Bytes(70, 96, 84), Layers.Mask(Layers.Default));
        camera.Transform.LocalEuler = new(32, 0, 0);
        camera.Transform.Position = new Vector3(0, 0.6f, 0) - camera.Transform.Forward * 30;
        Meadow.Lay(26, 5.6f);
        for (var row = 0; row < Rows.Length; row++)
            for (var i = 0; i < Rows[row].Length; i++)
                Cast.Enter(AddressOf(Rows[row][i]), new(i * 2.4f - 4.8f, 0, 4.6f - row * 3), 180, "idel");
    }

    private static string AddressOf(string model)
    {
        var (kind, id) = (model.Split('/')[0], model.Split('/')[1]);
        return $"Model/{kind}/{id}/Model/{(kind == "Npc" ? "NPC_" : "")}{id}.assetbundle";
    }
}
