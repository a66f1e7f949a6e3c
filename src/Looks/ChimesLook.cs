/*
 * Lines up eight clickable boxes that play a synthesised note. Show builds them and sets each
 * Pitch, which must happen before the Chime's OnStart turns it into a clip. From then on Player
 * waits for a pointer press, picks the object under it and calls Ring, which plays the clip and
 * starts the hop.
 */
using System.Collections;
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>Eight stones in the grass: each sings its note and hops when it is clicked.</summary>
public sealed class ChimesLook : Look
{
    private static readonly Color[] Colors =
    [
        Color.Bytes(214, 84, 78), Color.Bytes(232, 138, 66), Color.Bytes(238, 196, 88), Color.Bytes(138, 182, 86),
        Color.Bytes(76, 170, 146), Color.Bytes(82, 152, 206), Color.Bytes(110, 118, 204), Color.Bytes(164, 104, 190),
    ];

    private readonly List<Chime> _chimes = [];
    private Camera _camera = null!;

    public override void Show()
    {
        _chimes.Clear();
        _camera = Stage.Light(size: 3.4f, middle: new(0, 0.4f, 0));
        _camera.Object.Add<AudioListener>();
        Meadow.Lay(22, 5.2f);
        Evening.Fireflies(width: 12);

        // Semitones above 262 Hz, a major scale: step 7 gives 262 · 2^(7/12), about 393 Hz, and
        // step 12 twice the first.
        int[] steps = [0, 2, 4, 5, 7, 9, 11, 12];
        for (var i = 0; i < steps.Length; i++)
        {
            // Runs from -1 at the first stone to 1 at the last; squared, it bends the row so that
            // both ends have the smallest Z, -0.8.
            var side = (i - 3.5f) / 3.5f;
            var height = 1.7f - i * 0.12f;
            var chime = Blocks.Add($"chime {i + 1}", new(side * 3.9f, height / 2, side * side * -1.6f + 0.8f), new(0.7f, height, 0.5f), Colors[i]).Add<Chime>();
            chime.Transform.LocalEuler = new(0, side * -25, 0);
            Cast.AddShadow(chime.Transform.Position with { Y = 0 }, new(1.5f));
            chime.Pitch = 262 * MathF.Pow(2, steps[i] / 12f);
            _chimes.Add(chime);
        }
        // Player asks its own object for the Camera, so it has to sit on this one.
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
            // Starts from Height and not from the present scale, so clicks in quick succession do
            // not make the stone grow further.
            Transform.LocalScale = Transform.LocalScale with { Y = Height * 1.25f };
            Tweens.Scale(Object, Transform.LocalScale with { Y = Height }, 0.5f).Ease(Easing.BackEaseOut);
        }

        protected override void OnStart()
        {
            // Kept before a Ring stretches the scale, since this is what the hop returns to.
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
                // The volumes add up to 0.78, so no sample leaves -1 to 1. The highest partial of
                // the highest stone, 9.2 · 524 or about 4821 Hz, stays below half the rate, 11025
                // Hz.
                samples[i] = Tone(1, 3, 0.5f) + Tone(3.9f, 8, 0.2f) + Tone(9.2f, 20, 0.08f);
                float Tone(float partial, float decay, float volume) => volume * MathF.Exp(-decay * time) * MathF.Sin(MathF.Tau * pitch * partial * time);
            }
            return new("note", samples, rate);
        }
    }
}
