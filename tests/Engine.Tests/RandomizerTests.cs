/*
 * Checks the random numbers: bounds and repeatability by seed, even spread over a sphere, and
 * shuffling in place.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public class RandomizerTests
{
    [Fact]
    public void Whole_numbers_leave_the_upper_bound_out_and_a_seed_repeats_them()
    {
        Randomizer.Seed(7);
        var first = Draw();
        Randomizer.Seed(7);
        Assert.Equal(first, Draw());
        Assert.Equal([3, 4, 5], first.Distinct().Order());
        // An empty range gives its lower bound instead of failing.
        Assert.Equal(9, Randomizer.Range(9, 9));

        static int[] Draw() => [.. Enumerable.Range(0, 100).Select(_ => Randomizer.Range(3, 6))];
    }

    [Fact]
    public void Points_lie_on_the_sphere_and_all_around()
    {
        var points = Enumerable.Range(0, 400).Select(_ => Randomizer.PointOnSphere(2)).ToArray();
        Assert.All(points, point => Assert.Equal(2, point.Length(), 4));
        // Evenly spread points nearly cancel out: 400 of length 2 average about 2 / 20 = 0.1,
        // while a half sphere would give about 1.
        Assert.InRange(points.Aggregate(Vector3.Add).Length() / 400, 0, 0.3f);
    }

    [Fact]
    public void Shuffling_keeps_every_item()
    {
        int[] items = [.. Enumerable.Range(0, 50)];
        Randomizer.Shuffle(items);
        // Chance could leave the order as it was, but at 1 in 50! that does not matter.
        Assert.NotEqual(Enumerable.Range(0, 50), items);
        Assert.Equal(Enumerable.Range(0, 50), items.Order());
    }
}
