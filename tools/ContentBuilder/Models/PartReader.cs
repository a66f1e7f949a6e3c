/*
 * Fills a Part from the option words of its line, both for a new part and for a change to a known
 * one. ReadOptions looks up each word in the table and lets its entry take the values that follow,
 * until the line is used up. What is not named keeps the value it had: the default in Part, or
 * that of the changed part.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>Reads the words after a part's name. They may stand in any order; a later one wins.</summary>
public static class PartReader
{
    private delegate void Option(Part part, Line line, Rig rig);

    /// <summary>
    /// An entry must take exactly its own words, because the next word left is read as an option.
    /// Arrays are replaced whole and not written into: a changed part is a shallow copy, and the
    /// model it came from may still hold the same arrays. Pairs such as taper and cut are read from
    /// left to right.
    /// </summary>
    private static readonly Dictionary<string, Option> Options = new(StringComparer.Ordinal)
    {
        ["on"] = (part, line, rig) => part.Bones = ReadBones(line, rig),
        ["at"] = (part, line, _) => part.At = line.Vector("at"),
        ["turn"] = (part, line, _) => part.Turn = line.Vector("turn"),
        ["size"] = (part, line, _) => part.Size = line.Size("size"),
        ["color"] = (part, line, _) => part.Color = line.Word("the colour's name"),
        ["glow"] = (part, line, _) => part.Glow = line.Float("glow"),
        ["mirror"] = (part, _, _) => part.Mirror = true,
        ["single"] = (part, _, _) => part.Mirror = false,
        ["flat"] = (part, _, _) => part.Crease = 0,
        ["crease"] = (part, line, _) => part.Crease = line.Float("crease"),
        ["onto"] = (part, line, _) => part.Onto = line.Word("the ball below"),
        ["open"] = (part, _, _) => part.Open = true,
        ["sides"] = (part, line, _) => part.Sides = Math.Max(3, (int)line.Float("sides")),
        ["rings"] = (part, line, _) => part.Rings = (int)line.Float("rings"),
        ["soft"] = (part, line, _) => part.Soft = line.Float("soft"),
        ["pull"] = (part, line, _) => part.Pull = (line.Word("the pulling bone"), line.Float("the share of the pull")),
        ["width"] = (part, line, _) => part.Widths = line.Floats("width"),
        ["path"] = (part, line, _) => part.Path = line.Vectors("path", 2),
        ["outline"] = (part, line, _) => part.Outline = line.Pairs("outline", 3),
        ["profile"] = (part, line, _) => part.Outline = line.Pairs("profile", 2),
        ["thick"] = (part, line, _) => part.Thick = line.Float("thick"),
        ["bevel"] = (part, line, _) => part.Bevel = line.Float("bevel"),
        ["round"] = (part, line, _) => part.Round = line.Float("round"),
        ["taper"] = (part, line, _) => part.Taper = new(line.Float("taper"), line.Float("taper")),
        ["cut"] = (part, line, _) => part.Cut = (line.Float("cut"), line.Float("cut")),
    };

    public static Part Read(string shape, Line line, Rig rig)
    {
        var part = new Part(shape, line.Word("the part's name"), line);
        ReadOptions(part, line, rig);
        return part;
    }

    /// <summary>
    /// Works on the part it is given, so a caller that changes a known part passes a copy.
    /// </summary>
    public static void ReadOptions(Part part, Line line, Rig rig)
    {
        while (line.More) line.Choose("option", Options)(part, line, rig);
    }

    private static int[] ReadBones(Line line, Rig rig)
    {
        // At least one bone must follow; more are taken while the next word names a bone. If Arm
        // and Hand are bones and at is not, "on Arm Hand at 0 1 0" gives two bones and leaves "at"
        // for the next option. A bone named like an option would be taken as a bone here.
        var bones = new List<int> { rig.Find(line) };
        while (rig.Find(line.Next) >= 0) bones.Add(rig.Find(line));
        return [.. bones];
    }
}
