/*
 * Fills a meadow with heroes in rows of ten, and Gather is static so that a crowd can also be put
 * around another point.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Looks.Scenery;

namespace Lanternvale.Looks;

/// <summary>As many as the game ever shows at once: a crowd in the field.</summary>
public sealed class CrowdLook : Look
{
    private static readonly string[] Clips = ["run", "idel", "attack1", "skill1"];

    public int Actors { get; init; } = 80;

    public override void Show()
    {
        Stage.Light(size: 6);
        Meadow.Lay(40, 9);
        Gather(Actors, Vector3.Zero);
    }

    public static void Gather(int actors, Vector3 around)
    {
        var rows = (int)MathF.Ceiling(actors / 10f);
        for (var i = 0; i < actors; i++)
        {
            // With 80 actors there are 8 rows, so z runs from 6.125 down to -6.125 in steps of
            // 1.75; more rows stand closer.
            var at = new Vector3(i % 10 * 1.7f - 7.6f, 0, (i / 10 - (rows - 1) / 2f) * -14f / rows);
            Cast.Enter(Cast.Heroes[i % Cast.Heroes.Length], around + at, i * 47, Clips[i % Clips.Length]);
        }
    }
}
