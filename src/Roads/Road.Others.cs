using System.Text.RegularExpressions;

namespace Lanternvale.Roads;

public abstract partial class Road
{
    /// <summary>Whether a number with these digits rises over somebody now.</summary>
    protected static bool Floats(string digits) =>
        Engine.World.Roots.SelectMany(static root => root.GetAllBelow<HeadInfoItem>())
            .Any(item => Regex.Replace(item.Get<Label>()!.Text, @"\d_", "").Contains(digits)); // each figure has its colour before it

    /// <summary>Brings one of the cast who is elsewhere beside the hero, so many tiles to the right.</summary>
    protected PlayerDisplay Meet(Hero other, int right = 3, double stays = 0)
    {
        other.SendTo(Hero.Place!, (ushort)(Hero.X + right), Hero.Y);
        Hero.Place!.Folk.Find(one => one.Hero == other)?.Stay(stays);
        Until(() => AppMap.Instance.GetPlayer(other.Id) is { isCreatedModeSucced: true });
        return AppMap.Instance.GetPlayer(other.Id)!;
    }
}
