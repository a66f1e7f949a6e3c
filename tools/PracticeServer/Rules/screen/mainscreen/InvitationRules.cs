namespace Lanternvale.PracticeServer.Rules;

public static class InvitationRules
{
    public static object On(Hero hero, Request_29_39 _) => new GiftQqInviteFriendMsg_29_39
    {
        content = "Two lamps light more than one. Invite a friend, and you both get this.",
        goodsList = [BoundDiamonds(50), Item(100240, 5), Item(OffHookRules.Hammock)],
    };
}
