/*
 * Lays out a tree of boxes in two passes. Arrange goes down from the root: it sets a box's size,
 * then sizes and places its children as a row, column, cells or freely, asking Wanted for what
 * each child needs. Hang then goes down again and moves the boxes that belong to a frame, which
 * needs the finished sizes and centres of the first pass. Centres count from the middle of the box
 * above, with y upwards.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Markup;

namespace Lanternvale.ContentBuilder.Panels;

/// <summary>
/// Gives every box its size and place. A box is as large as written, else as its content asks; one that asks for nothing
/// takes the room there is.
/// </summary>
internal static class Layout
{
    /// <summary>
    /// Box looks for this at the start of "at" to tell what hangs on a frame; Spot skips it as a
    /// word without direction.
    /// </summary>
    public const string Frame = "frame";

    /// <summary>
    /// Expects fresh boxes: a free child without "at" or "fill" keeps the Center it has, and
    /// Arrange adds the padding shift to it, so a second run would shift it twice.
    /// </summary>
    public static void ArrangeAll(Box root, Vector2 size)
    {
        Arrange(root, size);
        Hang(root, Vector2.Zero, (root, Vector2.Zero));
    }

    /// <summary>What belongs to the frame of its window stands there, however deep inside it is written.</summary>
    private static void Hang(Box box, Vector2 middle, (Box Box, Vector2 Middle) frame)
    {
        // The root stands in until a frame is met; from there on the nearest frame counts. Middles
        // are measured from the root's middle.
        if (box.IsFrame) frame = (box, middle);
        foreach (var child in box.Children)
        {
            // Replaces the Center from the first pass. The frame's whole size counts, without its
            // padding: in a 400 by 300 frame at the root's middle, a 40 by 20 child at "top
            // right", written in a box at (100,0), gets (-100,0) + (180,140) = (80,140).
            if (child.IsOnFrame) child.Center = frame.Middle - middle + Spot(child.At!, (frame.Box.Size - child.Size) / 2);
            Hang(child, middle + child.Center, frame);
        }
    }

    private static void Arrange(Box box, Vector2 size)
    {
        box.Size = size;
        var (pad, room) = (box.Padding, new Vector2(size.X - box.Padding.Width, size.Y - box.Padding.Height));
        // Uneven padding moves the middle of the room: 10 left and 30 right shift it by -10.
        var middle = new Vector2((pad.Left - pad.Right) / 2, (pad.Bottom - pad.Top) / 2);
        if (box.CellSize is { } cell) room = cell;
        switch (box.Arrangement)
        {
            case Arrangement.Row: Line(box, room, 0); break;
            case Arrangement.Column: Line(box, room, 1); break;
            case Arrangement.Cells: Cells(box); break;
            default: foreach (var child in box.Inner) Free(child, room); break;
        }
        // Boxes on the frame take no part in the line, but still get their size from the room of
        // the box they are written in.
        foreach (var child in box.Children.Except(box.Inner)) Free(child, room);
        foreach (var child in box.Children) child.Center += middle;
    }

    /// <summary>The length that a box asks for along an axis (0 across, 1 up); nothing when it takes the room there is.</summary>
    private static float? Wanted(Box box, int axis)
    {
        var written = axis == 0 ? box.Written.Width : box.Written.Height;
        // A written length ends the search, even if it has no units; callers then try PartOf or
        // share out the room.
        if (written != Length.Open) return written.Units;
        if (box.Natural[axis] > 0) return box.Natural[axis];
        if (box.Fill != null || box.Inner.Count == 0) return null;
        var pad = axis == 0 ? box.Padding.Width : box.Padding.Height;
        var inner = box.Inner.Select(child => Wanted(child, axis)).ToList();
        if (box.Arrangement == Arrangement.Cells) return CellsWanted(box)[axis] + pad;
        if (box.Arrangement == Arrangement.Free) return null;
        // True for the width of a row and the height of a column.
        var isAlong = (box.Arrangement == Arrangement.Row) == (axis == 0);
        // Across the line the largest child decides. Max skips children that ask for nothing and
        // gives nothing if none asks.
        if (!isAlong) return inner.Max() + pad;
        // One open child, or a written pack, makes the line take all the room, since both need
        // spare room to work with. Otherwise children of 50 and 70 with gap 10 and padding 20 ask
        // for 150.
        return inner.Contains(null) || box.Source.Find("pack") != null ? null : inner.Sum() + box.Gap * (inner.Count - 1) + pad;
    }

    private static void Line(Box box, Vector2 room, int axis)
    {
        var children = box.Inner;
        // Null marks an open child, which shares what the others leave.
        var lengths = children.Select(child => Wanted(child, axis) ?? PartOf(child, axis, room[axis])).ToArray();
        // With room 300, a fixed child of 100, two gaps of 10 and open children of shares 1 and 2,
        // 180 is left and they get 60 and 120.
        var left = room[axis] - lengths.Sum(length => length ?? 0) - box.Gap * (children.Count - 1);
        var shares = children.Select((child, i) => lengths[i] == null ? ShareOf(child, axis) : 0).ToArray();
        var allShares = shares.Sum();
        var (start, gap) = (0f, box.Gap);
        // Packing matters only without open children, as these use up what is left. When the
        // children are too long, left is negative and the middle pack lets them stick out equally
        // at both ends.
        if (allShares == 0 && left != 0) (start, gap) = Pack(box, left, children.Count);
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            var length = lengths[i] ?? Math.Max(0, left * shares[i] / allShares);
            var across = Wanted(child, 1 - axis) ?? PartOf(child, 1 - axis, room[1 - axis]) ?? room[1 - axis];
            Arrange(child, axis == 0 ? new(length, across) : new(across, length));
            var along = start + length / 2 - room[axis] / 2;
            var side = Aside(box, room[1 - axis] - across);
            // Lines run from the left or from the top; y points upwards, hence the minus signs,
            // and "start" across a row means its top.
            child.Center = axis == 0 ? new(along, -side) : new(side, -along);
            start += length + gap;
        }
    }

    /// <summary>Where the children of a line begin when they leave room, and the gap between them.</summary>
    private static (float Start, float Gap) Pack(Box box, float left, int count)
    {
        var pack = box.Source.Find("pack");
        // With 60 left and three children, "apart" starts at 0 and adds 30 to each gap; "around"
        // starts at 10 and adds 20. A single child set "apart" is centred.
        return pack?.Value switch
        {
            null or "middle" => (left / 2, box.Gap),
            "start" => (0, box.Gap),
            "end" => (left, box.Gap),
            "apart" => count > 1 ? (0, box.Gap + left / (count - 1)) : (left / 2, 0),
            "around" => (left / (2 * count), box.Gap + left / count),
            _ => throw pack!.Place.Error($"pack is start, middle, end, apart or around, not '{pack.Value}'"),
        };
    }

    private static float Aside(Box box, float left)
    {
        var align = box.Source.Find("align");
        return align?.Value switch
        {
            null or "middle" => 0,
            "start" => -left / 2,
            "end" => left / 2,
            _ => throw align!.Place.Error($"align is start, middle or end, not '{align.Value}'"),
        };
    }

    private static void Cells(Box box)
    {
        var (columns, cell) = (Columns(box), CellOf(box));
        var used = CellsWanted(box);
        for (var i = 0; i < box.Children.Count; i++)
        {
            var child = box.Children[i];
            Arrange(child, new(Wanted(child, 0) ?? cell.X, Wanted(child, 1) ?? cell.Y));
            // Fills rows from the top left, with the whole grid centred on the box. With 3
            // columns, 5 children, cells of 40 and gap 5, the grid is 130 by 85 and child 4 lies
            // at (0, -22.5).
            child.Center = new(
                (i % columns + 0.5f) * cell.X + i % columns * box.Gap - used.X / 2,
                used.Y / 2 - (i / columns + 0.5f) * cell.Y - i / columns * box.Gap);
        }
    }

    private static Vector2 CellsWanted(Box box)
    {
        var (columns, cell) = (Columns(box), CellOf(box));
        // Rounds up, so 5 children in 3 columns take 2 rows. Padding is not included; Wanted adds
        // it.
        var rows = (box.Children.Count + columns - 1) / columns;
        return new(columns * cell.X + (columns - 1) * box.Gap, rows * cell.Y + (rows - 1) * box.Gap);
    }

    /// <summary>
    /// At least 1, because the callers divide by it; a fraction is cut off.
    /// </summary>
    private static int Columns(Box box) => box.Source.Find("columns") is { } columns
        ? Math.Max(1, (int)Length.Number(columns.Value, columns.Place))
        : throw box.Source.Place.Error("<cells> needs a number of columns");

    private static Vector2 CellOf(Box box)
    {
        if (box.Source.Find("cell") is { } cell)
            return Length.Numbers(cell) is [var width, var height] ? new(width, height) : throw cell.Place.Error("a cell is written as width,height");
        // Without a written cell, the widest and the tallest wish of the children count, and 0
        // where none asks.
        return new(box.Children.Max(child => Wanted(child, 0)) ?? 0, box.Children.Max(child => Wanted(child, 1)) ?? 0);
    }

    private static void Free(Box child, Vector2 room)
    {
        // Fill wins over size and "at" here; the insets are taken off the room, and uneven ones
        // move the middle.
        if (child.Fill != null)
        {
            var insets = Insets.Read(child.Fill);
            Arrange(child, new(room.X - insets.Width, room.Y - insets.Height));
            child.Center = new((insets.Left - insets.Right) / 2, (insets.Bottom - insets.Top) / 2);
            return;
        }
        Arrange(child, new(
            Wanted(child, 0) ?? PartOf(child, 0, room.X) ?? room.X,
            Wanted(child, 1) ?? PartOf(child, 1, room.Y) ?? room.Y));
        // Half the spare room is how far the middle can move before the edges touch.
        if (child.At != null) child.Center = Spot(child.At, (room - child.Size) / 2);
    }

    /// <summary>"top right 12,8" keeps that distance from those sides; "30,-10" lies that far right of and above the middle.</summary>
    private static Vector2 Spot(Setting at, Vector2 reach)
    {
        var way = Vector2.Zero;
        var offset = Vector2.Zero;
        foreach (var word in at.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            switch (word)
            {
                case "left": way.X = -1; break;
                case "right": way.X = 1; break;
                case "top": way.Y = 1; break;
                case "bottom": way.Y = -1; break;
                case "middle" or Frame: break;
                default:
                    var numbers = Length.Numbers(at with { Value = word });
                    // A lone number goes to the sides named so far, so they must come before it:
                    // "top 8" moves down from the top, while "8 top" moves 8 to the right. Without
                    // a side it goes to x.
                    offset = numbers.Length switch
                    {
                        1 => way.X != 0 && way.Y != 0 ? new(numbers[0]) : way.Y != 0 ? new(0, numbers[0]) : new(numbers[0], 0),
                        2 => new(numbers[0], numbers[1]),
                        _ => throw at.Place.Error($"'{at.Value}' is no place"),
                    };
                    break;
            }
        }
        // From right and top the offset counts inwards: "top right 12,8" with reach (100,50) gives
        // (88,42).
        return new(
            way.X * reach.X + (way.X > 0 ? -offset.X : offset.X),
            way.Y * reach.Y + (way.Y > 0 ? -offset.Y : offset.Y));
    }

    private static float? PartOf(Box child, int axis, float room)
    {
        var written = axis == 0 ? child.Written.Width : child.Written.Height;
        return written.Part > 0 ? written.Part * room : null;
    }

    /// <summary>
    /// An open child without a written share counts as 1, so the sum that Line divides by is above
    /// 0 whenever a child is open.
    /// </summary>
    private static float ShareOf(Box child, int axis)
    {
        var share = (axis == 0 ? child.Written.Width : child.Written.Height).Share;
        return share > 0 ? share : 1;
    }
}
