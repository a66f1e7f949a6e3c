/*
 * Thins a baked track by splitting it at its worst key again and again. Reduce keeps the first
 * key, adds the last one if anything moves, and lets Keep add those between that a straight line
 * would miss. Differences in turn and place are both measured in Apart's units, where 1 is the
 * tolerance.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models.Clips;

/// <summary>Drops the keys that a straight line between their neighbours gives as well.</summary>
public static class TrackReducer
{
    /// <summary>
    /// The three arrays run in parallel, hold at least one key, and have rising times.
    /// </summary>
    public static BoneTrack Reduce(string path, float[] times, Quaternion[] turns, Vector3[] places)
    {
        var kept = new SortedSet<int> { 0 };
        // A track at rest shrinks to its first key, since each key is compared with that one and
        // not with its neighbour.
        if (!turns.All(turn => Same(turn, turns[0])) || !places.All(place => Same(place, places[0])))
        {
            kept.Add(times.Length - 1);
            Keep(0, times.Length - 1);
        }
        return new(path, [.. kept.Select(i => times[i])], [.. kept.Select(i => turns[i])], [.. kept.Select(i => places[i])]);

        void Keep(int from, int to)
        {
            // The error starts at the tolerance, so a span whose keys are all off by 1 or less
            // adds none and ends the recursion.
            var (worst, error) = (-1, 1f);
            for (var i = from + 1; i < to; i++)
            {
                var share = (times[i] - times[from]) / (times[to] - times[from]);
                var off = MathF.Max(
                    Apart(turns[i], Quaternion.Lerp(turns[from], turns[to], share)),
                    Apart(places[i], Vector3.Lerp(places[from], places[to], share)));
                if (off > error)
                {
                    worst = i;
                    error = off;
                }
            }
            if (worst < 0) return;
            kept.Add(worst);
            Keep(from, worst);
            Keep(worst, to);
        }
    }

    public static bool Same(Quaternion a, Quaternion b) => Apart(a, b) < 1;

    public static bool Same(Vector3 a, Vector3 b) => Apart(a, b) < 1;

    /// <summary>In units of what an eye would notice: a fifth of a degree, half a millimetre.</summary>
    private static float Apart(Quaternion a, Quaternion b) =>
        2 * MathF.Acos(Math.Clamp(MathF.Abs(Quaternion.Dot(a, b)), 0, 1)) / (0.2f * MathF.PI / 180);

    private static float Apart(Vector3 a, Vector3 b) => Vector3.Distance(a, b) / 0.0005f;
}
