using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>The effects of the world side by side, each beginning again when it ends.</summary>
public sealed class EffectsLook : Look
{
    private static readonly string[] Effects =
    [
        "Main/20004", "Main/20057", "Main/20001", "Main/1000", "Main/20077",
        "Skill/20008", "Skill/30001", "Skill/30002", "Skill/30003", "Skill/30004",
        "Skill/30005", "Skill/30006", "Skill/30007", "Skill/30008", "Weapon/40001",
        "Main/20002", "Main/20008", "Main/20022", "Main/20031", "Main/20067",
    ];

    public override void Show()
    {
        var camera = new SceneObject("camera") { Tag = "MainCamera" }.Add<Camera>();
        (camera.Size, camera.Clear, camera.ClearColor, camera.Mask) = (4.6f, ClearKind.ColorAndDepth, Color.Bytes(40, 52, 66), Layers.Mask(Layers.Default));
        camera.Transform.LocalEuler = new(35, 0, 0);
        camera.Transform.Position = new Vector3(0, 0.6f, 0) - camera.Transform.Forward * 30;
        Meadow.Lay(26, 5.6f);
        for (var i = 0; i < Effects.Length; i++)
        {
            var template = (SceneObject)Bundle.Open(Path.Combine(App.Platform.PackagedFolder, $"Effect/{Effects[i]}.assetbundle")).Main!;
            var effect = SceneObject.Copy(template);
            effect.SetActive(false); // what has begun at the origin would stay there
            effect.Transform.Position = new(i % 5 * 2.8f - 5.6f, 0, 4.8f - i / 5 * 3.2f);
            effect.SetActive(true);
            var seconds = MathF.Max(0.8f, effect.Get<ClipAnimation>()!.Clips[0].Length);
            Timers.Repeat(seconds, seconds, 0, () => Restart(effect));
        }
    }

    private static void Restart(SceneObject effect)
    {
        if (effect.Get<ClipAnimation>()!.Clips[0].Wrap == WrapMode.Loop) return;
        effect.SetActive(false);
        effect.SetActive(true);
    }
}
