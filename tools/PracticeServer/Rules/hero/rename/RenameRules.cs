using com.game.account;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A new name must be free, and costs a name card.</summary>
public static class RenameRules
{
    public const int NameCard = 100880;
    public static readonly Refusal NameTaken = new(13), BadName = new(14), NoCard = new(301);

    public static object On(Hero hero, Request_3_8 request)
    {
        NeedFree(hero, request.newName);
        Need(hero.Has(Item(NameCard)), NoCard);
        return new RoleCheckChnameMsg_3_8();
    }

    public static object On(Hero hero, Request_3_7 request)
    {
        NeedFree(hero, request.newName); // somebody may have been quicker
        hero.Pay(Item(NameCard));
        foreach (var guild in Guild.In(hero.World).Where(guild => guild.Founder == hero.Name)) guild.Founder = request.newName;
        hero.Name = request.newName;
        Postings.Renew(hero);
        var news = new RoleChangeNameMsg_3_7 { id = hero.Id, newName = hero.Name };
        hero.Place?.Tell(news, except: hero);
        foreach (var friend in hero.Friends()) friend.Send(new RelationUpdateFriendMsg_7_21 { friend = hero.AsKnownTo(friend) });
        if (hero.Partner() is { } partner) Couples.Announce(partner);
        hero.Team()?.TellOf(hero, TeamRules.NewName, hero.Name);
        return news;
    }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(NameCard));

    private static void NeedFree(Hero hero, string name)
    {
        Need(name.Length is > 0 and <= RoleNames.LongestRole && !name.Any(char.IsWhiteSpace) && IsLegible(name), BadName);
        Need(hero.World.Find(name) == null, NameTaken);
    }
}
