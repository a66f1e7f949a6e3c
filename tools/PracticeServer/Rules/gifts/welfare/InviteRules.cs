using static Lanternvale.PracticeServer.Rules.GiftRules;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Invitations by code, which is a hero's id, and those that the host sends to friends elsewhere.</summary>
public static class InviteRules
{
    private static readonly Refusal AskedAlready = new(2940);
    private static readonly List<PGoodsSimple> ForCode = [BoundDiamonds(30), Gold(10000), Item(100240, 3)];

    public sealed class Invitations
    {
        public ulong By;
        public List<ulong> Brought = [];
        public List<uint> Targets = [];
        public List<string> Asked = [];
    }

    public static string CodeOf(Hero hero) => $"LV{hero.Id:X}";

    public static void On(Hero hero, NewVeteran _) =>
        hero.Record<Invitations>().Brought = [.. hero.World.Cast.Near(hero, 2).Select(static friend => friend.Id)];

    public static object On(Hero hero, Request_89_4 request)
    {
        Need(hero.Record<Invitations>().By == 0, SignBookRules.UsedCode);
        var friend = hero.World.Everybody.FirstOrDefault(other => other != hero && CodeOf(other) == request.inviteCode) ?? throw SignBookRules.NoSuchCode;
        hero.Record<Invitations>().By = friend.Id;
        friend.Record<Invitations>().Brought.Add(hero.Id);
        hero.Present(ForCode);
        return new InviteCodeAckFriendMsg_89_4();
    }

    public static object On(Hero hero, Request_89_3 request)
    {
        var row = Row<SysInviteCodeReward>(request.targetId);
        Check(Target(hero, row).state);
        hero.Present(Items(row.reward));
        hero.Record<Invitations>().Targets.Add(row.id);
        return new InviteCodeGetRewardMsg_89_3 { targetId = row.id };
    }

    public static object On(Hero hero, Request_29_48 request)
    {
        var asked = hero.Record<Invitations>().Asked;
        var fresh = request.fbUidList.Except(asked).ToList();
        Need(fresh.Count > 0, AskedAlready);
        asked.AddRange(fresh);
        hero.Send(On(hero, new Request_29_49()));
        return new GiftFbInviteFriendMsg_29_48 { fbUidList = request.fbUidList };
    }

    /// <summary>Here a state of 0 means claimed.</summary>
    public static object On(Hero hero, Request_29_49 _) => new GiftFbInviteGoodsInfoMsg_29_49
    {
        hasInviteCount = (ushort)hero.Record<Invitations>().Asked.Count,
        inviteGoodsList = [.. Group(Friends).Select((row, i) => new PFbInviteGoods
        {
            id = (ushort)row.type, goodsList = Items(hero.ForJob(row.goods)), state = (byte)(Places(hero, Friends).Contains((byte)(i + 1)) ? 0 : 1),
        })],
    };

    public static object On(Hero hero, Request_29_50 request)
    {
        Claim(hero, Friends, Group(Friends).FindIndex(row => row.type == request.id) + 1, hero.Record<Invitations>().Asked.Count);
        return new GiftGetFbInviteRewardMsg_29_50 { id = request.id };
    }

    private static PInviteCodeTarget Target(Hero hero, SysInviteCodeReward row)
    {
        var kept = hero.Record<Invitations>();
        var count = (uint)kept.Brought.Count(id => hero.World.Find(id)?.Level >= row.condition.ElementAtOrDefault(1));
        return new() { targetId = row.id, n = count, sum = row.condition[0], state = StateOf(count >= row.condition[0], kept.Targets.Contains(row.id)) };
    }

    [State(IsToldAtEntering = true)]
    public static InviteCodeInfoMsg_89_1 Code(Hero hero) =>
        hero.Record<Invitations>().By is var by ? new() { myCode = CodeOf(hero), friendId = by, friendName = hero.World.Find(by)?.Name ?? "", reward = ForCode } : new();

    [State(IsToldAtEntering = true)]
    public static InviteCodeTargetMsg_89_2 Targets(Hero hero) => new() { list = [.. Rows<SysInviteCodeReward>().Select(row => Target(hero, row))] };
}
