using System.Collections;
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Looks;

/// <summary>Eight stones in the grass: each sings its note and hops when it is clicked.</summary>
public sealed class ChimesLook : Look
{
    private readonly List<Chime> _chimes = [];
    private Camera _camera = null!;

    public override void Show()
    {
        _chimes.Clear();
        _camera = new SceneObject("camera") { Tag = "MainCamera" }.Add<Camera>();
        _camera.Object.Add<AudioListener>();
        (_camera.Size, _camera.Clear, _camera.ClearColor) = (3.3f, ClearKind.ColorAndDepth, Color.Bytes(70, 104, 84));
        _camera.Transform.Position = new(7, 9, -13);
        _camera.Transform.LookAt(new(0, 0.5f, 0));

        int[] steps = [0, 2, 4, 5, 7, 9, 11, 12];
        for (var i = 0; i < steps.Length; i++)
        {
            var chime = Blocks.Add($"chime {i + 1}", new(i * 1.2f - 4.2f, 0.75f - i * 0.04f, 0), new(0.9f, 1.5f - i * 0.08f, 0.7f),
                Color.Lerp(Color.Bytes(226, 122, 84), Color.Bytes(112, 176, 214), i / 7f)).Add<Chime>();
            chime.Pitch = 262 * MathF.Pow(2, steps[i] / 12f);
            _chimes.Add(chime);
        }
        Blocks.Add("grass", new(0, -0.1f, 0), new(11, 0.2f, 3), Color.Bytes(96, 134, 76));
        _camera.Object.Add<Player>();
    }

    public override IEnumerable Try(Visitor visitor)
    {
        var third = _chimes[2];
        var seen = _camera.WorldToScreen(third.Transform.Position);
        yield return visitor.Click(new Vector2(seen.X, seen.Y));
        visitor.Expect(third.Object.Get<AudioSource>()!.IsPlaying);
        visitor.Expect(_chimes.Count(chime => chime.Object.Get<AudioSource>()!.IsPlaying) == 1);
        yield return null;
        visitor.Expect(third.Transform.LocalScale.Y > third.Height);
    }

    /// <summary>Finds the stone under the pointer.</summary>
    private sealed class Player : Component
    {
        protected override void OnStep()
        {
            if (Input.PointerWentDown && Picking.At(Get<Camera>()!, Input.Pointer) is { } hit) hit.Object.Get<Chime>()?.Ring();
        }
    }

    private sealed class Chime : Component
    {
        public float Pitch;

        public float Height { get; private set; }

        public void Ring()
        {
            Get<AudioSource>()!.Play();
            Transform.LocalScale = Transform.LocalScale with { Y = Height * 1.25f };
            Tweens.Scale(Object, Transform.LocalScale with { Y = Height }, 0.5f).Ease(Easing.BackEaseOut);
        }

        protected override void OnStart()
        {
            Height = Transform.LocalScale.Y;
            Object.Add<BoxCollider>();
            Object.Add<AudioSource>().Clip = Note(Pitch);
        }

        /// <summary>A struck bar: its tone and two brighter ones that die away sooner.</summary>
        private static AudioClip Note(float pitch)
        {
            const int rate = 22050;
            var samples = new float[rate * 3 / 2];
            for (var i = 0; i < samples.Length; i++)
            {
                var time = (float)i / rate;
                samples[i] = Tone(1, 3, 0.5f) + Tone(3.9f, 8, 0.2f) + Tone(9.2f, 20, 0.08f);
                float Tone(float partial, float decay, float volume) => volume * MathF.Exp(-decay * time) * MathF.Sin(MathF.Tau * pitch * partial * time);
            }
            return new("note", samples, rate);
        }
    }
}
