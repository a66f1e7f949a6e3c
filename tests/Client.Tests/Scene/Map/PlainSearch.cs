/*
 * Finds a way over a grid of text rows as an A* search with a binary heap, to be compared tile by
 * tile with the game's own. Find takes the tile with the lowest score, closes it and adds or
 * betters its neighbours until the goal is taken; Way then follows the fathers back. Among equal
 * scores the order of steps and swaps decides the way, so changing either can change the result.
 */
using System.Numerics;

namespace Lanternvale.Tests.Scene;

/// <summary>The same search without any haste: swaps in a plain heap, look-ups by scanning.</summary>
internal static class PlainSearch
{
    private sealed class Reached
    {
        /// <summary>
        /// Cost is the way walked so far, 10 for a straight step and 14 for a diagonal one; Score
        /// adds the estimate to the goal and orders the heap.
        /// </summary>
        public int X, Y, Cost, Score;
        public Reached? Father;
    }

    public static string Find(string[] rows, Vector2 from, Vector2 to)
    {
        var (heap, closed) = (new List<Reached>(), new HashSet<(int, int)>());
        Add(new() { X = (int)from.X, Y = (int)from.Y });
        while (heap.Count > 0)
        {
            var current = heap[0];
            closed.Add((current.X, current.Y));
            // The last entry takes the place of the first and sinks to where it belongs. With a
            // single entry this empties the heap, and Down returns at once.
            heap[0] = heap[^1];
            heap.RemoveAt(heap.Count - 1);
            Down();
            // The goal counts when it is taken from the heap, not when first seen, so a cheaper
            // way found meanwhile still gets in.
            if (current.X == (int)to.X && current.Y == (int)to.Y) return Way(current);
            foreach (var (dx, dy) in Steps(current.X, current.Y))
            {
                var (x, y) = (current.X + dx, current.Y + dy);
                if (!Free(x, y) || closed.Contains((x, y))) continue;
                var cost = current.Cost + (dx == 0 || dy == 0 ? 10 : 14);
                // From 0,0 to 3,0 the step to 1,0 scores 10 + 20 = 30 and the one to 1,1 scores 14
                // + 30 = 44. The estimate takes a diagonal as 20 though it costs 14, so the way
                // found need not be the cheapest.
                var score = cost + (Math.Abs((int)to.X - x) + Math.Abs((int)to.Y - y)) * 10;
                var known = heap.FindIndex(other => other.X == x && other.Y == y);
                if (known < 0) Add(new() { X = x, Y = y, Cost = cost, Score = score, Father = current });
                else if (cost < heap[known].Cost)
                {
                    heap[known].Cost = cost;
                    heap[known].Score = score;
                    heap[known].Father = current;
                    // The score has only sunk, so the tile can only rise. Heap places count from 1
                    // and list indexes from 0, hence the added one.
                    Up(known + 1);
                }
            }
        }
        return "none";

        bool Free(int x, int y) => y >= 0 && y < rows.Length && x >= 0 && x < rows[0].Length && rows[y][x] == '.';

        IEnumerable<(int, int)> Steps(int x, int y)
        {
            // A diagonal is open if at least one of the two straight neighbours beside it is free.
            bool one = Free(x, y + 1), two = Free(x, y - 1), three = Free(x + 1, y), four = Free(x - 1, y);
            yield return (0, 1);
            yield return (0, -1);
            yield return (1, 0);
            yield return (-1, 0);
            if (one || three) yield return (1, 1);
            if (two || three) yield return (1, -1);
            if (two || four) yield return (-1, -1);
            if (one || four) yield return (-1, 1);
        }

        void Add(Reached tile)
        {
            heap.Add(tile);
            Up(heap.Count);
        }

        void Up(int place)
        {
            // The parent of a place is its half. The comparison is strict, so a tile stays below a
            // parent of equal score.
            for (; place > 1 && heap[place - 1].Score < heap[place / 2 - 1].Score; place /= 2) Swap(place, place / 2);
        }

        void Down()
        {
            for (var place = 1; ;)
            {
                var best = place;
                // The left child is tried first and the right one must be strictly lower, so the
                // left wins a tie.
                if (place * 2 <= heap.Count && heap[place * 2 - 1].Score < heap[best - 1].Score) best = place * 2;
                if (place * 2 + 1 <= heap.Count && heap[place * 2].Score < heap[best - 1].Score) best = place * 2 + 1;
                if (best == place) return;
                Swap(place, best);
                place = best;
            }
        }

        void Swap(int a, int b) => (heap[a - 1], heap[b - 1]) = (heap[b - 1], heap[a - 1]);
    }

    private static string Way(Reached? last)
    {
        var way = new List<string>();
        // The fathers lead from goal to start, so each tile goes in at the front.
        for (; last != null; last = last.Father) way.Insert(0, $"{last.X},{last.Y}");
        return string.Join(" ", way);
    }
}
