namespace Lanternvale.Roads;

public abstract partial class Road
{
    /// <summary>Whether a number with these digits rises over somebody now.</summary>
    protected static bool Floats(string digits) =>
        Engine.World.Roots.SelectMany(static root => root.GetAllBelow<HeadInfoItem>()).Any(item => item.baseVal.Contains(digits));
}
