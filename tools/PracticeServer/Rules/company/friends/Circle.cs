namespace Lanternvale.PracticeServer.Rules;

/// <summary>Whom a hero knows, by their ids.</summary>
public sealed class Circle
{
    public const ushort MostFriends = 50;

    /// <summary>With the closeness to each.</summary>
    public Dictionary<ulong, uint> Friends = [];

    public List<ulong> Unwelcome = [], Asking = [];
    public List<Grudge> Enemies = [];

    public sealed class Grudge
    {
        public ulong Id;
        public uint Hate, Since;
    }
}

public sealed record Befriended(Hero Friend) : Deed;

/// <summary>What other features may ask about friends, and do to them.</summary>
public static class Friendship
{
    public static List<Hero> Friends(this Hero hero) => hero.World.All(hero.Record<Circle>().Friends.Keys);

    public static bool IsFriendOf(this Hero hero, Hero other) => hero.Record<Circle>().Friends.ContainsKey(other.Id);

    /// <summary>Wants to hear nothing from the other.</summary>
    public static bool IsDeafTo(this Hero hero, Hero other) => hero.Record<Circle>().Unwelcome.Contains(other.Id);

    /// <summary>Without asking. It is for the caller to tell the clients of the friendship. A friend is no longer unwelcome.</summary>
    public static void Befriend(this Hero hero, Hero other, uint closeness = 0)
    {
        foreach (var (one, friend) in (ReadOnlySpan<(Hero, Hero)>)[(hero, other), (other, hero)])
        {
            var circle = one.Record<Circle>();
            circle.Friends[friend.Id] = closeness;
            circle.Asking.Remove(friend.Id);
            if (circle.Unwelcome.Remove(friend.Id)) one.Send(new RelationDeleteBlackMsg_7_11 { roleId = friend.Id });
        }
    }

    public static void GrowCloser(this Hero hero, Hero other, uint points)
    {
        if (!hero.IsFriendOf(other)) return;
        foreach (var (one, friend) in (ReadOnlySpan<(Hero, Hero)>)[(hero, other), (other, hero)])
            one.Send(new RelationUpdateIntimateMsg_7_14 { roleId = friend.Id, intimate = one.Record<Circle>().Friends[friend.Id] += points });
    }

    internal static List<Hero> All(this World world, IEnumerable<ulong> ids) => [.. ids.Select(world.Find).OfType<Hero>()];

    internal static PRelationInfo AsKnownTo(this Hero other, Hero hero)
    {
        var sheet = other.Sheet();
        return new()
        {
            roleId = other.Id, name = other.Name, job = other.Job, lvl = other.Level, sex = other.Sex, mapid = other.Map, lastLogoutTime = other.LastSeen,
            isOnline = (byte)(other.IsOnline ? 1 : 0), vip = other.Vip, intimate = hero.Record<Circle>().Friends.GetValueOrDefault(other.Id),
            fightpoint = other.Power, customIcon = sheet.customIcon, photoFrame = sheet.photoFrame, isMuse = MuseGroup.MarkOf(other),
        };
    }

    internal static PRelationNear AsNear(this Hero other)
    {
        var sheet = other.Sheet();
        return new()
        {
            roleId = other.Id, name = other.Name, job = other.Job, lvl = other.Level, sex = other.Sex, fightpoint = other.Power, vip = other.Vip,
            guildName = sheet.guildName, customIcon = sheet.customIcon, photoFrame = sheet.photoFrame,
        };
    }

    internal static PRelationApply AsAsking(this Hero other)
    {
        var near = other.AsNear();
        return new()
        {
            roleId = near.roleId, name = near.name, job = near.job, lvl = near.lvl, sex = near.sex, fightpoint = near.fightpoint, vip = near.vip,
            guildName = near.guildName, customIcon = near.customIcon, photoFrame = near.photoFrame,
        };
    }

    internal static PStranger AsContact(this Hero other)
    {
        var near = other.AsNear();
        return new()
        {
            roleId = near.roleId, name = near.name, job = near.job, lvl = near.lvl, sex = near.sex, fightPoint = near.fightpoint, vip = near.vip,
            isOnline = other.IsOnline, customIcon = near.customIcon, photoFrame = near.photoFrame, isMuse = MuseGroup.MarkOf(other),
        };
    }
}
