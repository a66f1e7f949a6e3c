using System.Numerics;
using static com.game.consts.UIGuideConst;
using static com.game.module.Chat.ChatConstant;

namespace com.game.module.Chat;

// What a click on a link does. Anybody may have written it, so one that lacks a field, or has a wrong one, does nothing.
public sealed partial class ChatView
{
    private const char spl = '#';
    private const uint RobbersLair = 97100;

    public static void ShowEmotion(Label label, int size) => Emoticons.ShowIn(label, size);

    public void ContentOnClick(SceneObject go)
    {
        if (go.Get<Label>()?.LinkAt(UIEvents.LastHitPoint) is { } payload) ChatEvent(payload);
    }

    public void ChatEvent(string payload)
    {
        switch (payload.Split(spl, StringSplitOptions.RemoveEmptyEntries))
        {
            case ["fight_npc_help", var a, var b, var npc, ..] when Is(a, out ulong role) && Is(b, out uint task):
                AskToHelp(Word("ChatView_7600", npc), Word("ChatView_7700"), () => MapMode.LeaveFor(() => MapMode.Instance.FightNpc(role, task, false)));
                break;
            case ["fight_robber_help", _, var a, var robber, ..] when Is(a, out uint npc):
                AskToHelp(Word("ChatView_7800", robber), Word("ChatView_7900"), () => MapMode.Instance.changeScene(RobbersLair, npcId: npc));
                break;
            case ["invite_team_map", var a, var b, ..] when Is(a, out uint team) && Is(b, out uint map):
                if (TeamCopyMode.Instance.remainTime == 0) MessageManager.Show(Word("ChatView_8400"));
                TeamControl.Instance.AgreeInvite(team, map);
                break;
            case ["trump_show", var a, var b, ..] when Is(a, out ulong role) && Is(b, out uint treasure):
                TrumpControl.Instance.SendGetTrumpShow(Mode.ShowRoleId = role, treasure);
                break;
            case [LINK_TAG_ROLE, var name, ..] when Mode.nameToIdDic.TryGetValue(name, out var role):
                OfferDealings(role);
                break;
            case [LINK_TAG_SILK_ROAD, var a, ..] when Is(a, out ulong role) && SilkRoadMode.Instance.CanHelpAndTips(true):
                SilkRoadControl.Instance.GetInfo(role, 1);
                break;
            case [LINK_TAG_EQUIPT, var a, var b, ..] when Is(a, out ulong role) && Is(b, out uint piece):
                ChatControl.Instance.ReqShowEquipInfo(role, piece);
                break;
            case [LINK_TAG_GUILD_HIRING, var a, ..] when Is(a, out uint guild) && IsOpen(UI_GUIDE_GUILD):
                GuildMode.Instance.JoinGuild(guild);
                break;
            case [LINK_TAG_PKINVITE, var a, ..] when Is(a, out uint room):
                PVPPKControl.Instance.ReqJoinRoom(room);
                break;
            case [LINK_TAG_LOVE_VIEW, var a, ..] when Is(a, out ulong role):
                CommunityView.Instance.OpenView(role, false);
                break;
            case [LINK_TAG_ZONEMOMENT, var a, var b, ..] when Is(a, out ulong role) && Is(b, out uint moment):
                CommunityView.Instance.OpenView(role, moment);
                break;
            case [LINK_TAG_FINDPATH, _, var a, var b, var c, ..] when Is(a, out uint map) && Is(b, out uint x) && Is(c, out uint y):
                CloseView();
                AutoRoad.moveTo(new RunPathVo(map, x, y));
                break;
            case [LINK_TAG_CONVOY_HELP, var a, ..] when Is(a, out ulong role):
                MapMode.LeaveFor(() => ConvoyControl.Instance.Help(role));
                break;
            case [LINK_TAG_ITEM, var a, ..] when Is(a, out uint item) && BaseDataMgr.instance.Find<SysItemVo>(item) != null:
                GoodsTipsView.Instance.openViewByGoodsId(item, PopupRule.B_ManualRule, 0, 0);
                break;
            case [LINK_TAG_RED_PACKET_REPLAY, var a, ..] when Is(a, out ushort room) && IsOpen(UI_RED_PACKET_REPLAY_ENTER):
                RedPacketReplayEnterView.Instance.OpenView();
                RedPacketReplayControl.Instance.Join(RedPacketReplayControl.JoinType.Normal, room);
                break;
            case [LINK_TAG_OPENVIEW, var a, .. var rest] when Is(a, out int feature) && IsOpen(feature):
                OpenFeature(feature, rest.FirstOrDefault());
                break;
            case [SURPRISE_TAG_HEFL, var a, var b, ..] when Is(a, out ulong role) && Is(b, out byte slot) && role != MeVo.instance.Id:
                SurpriseChestMode.Instance.Help(role, slot);
                break;
        }
    }

    private static void OpenFeature(int feature, string? argument)
    {
        switch (feature)
        {
            case UI_FLOWERLOG when Is(argument, out ulong role): FlowerView.Instance.OpenView(role); break;
            case UI_HUNDREDGIFT when !ActivityMode.Instance.isGetHundred: HundredGiftView.Instance.OpenView(); break;
            case UI_COMMUNITY when Is(argument, out ulong role): CommunityView.Instance.OpenView(role, false); break;
            case UI_GUIDE_DAYS_GIFT_VIEW when MallMode.Instance.IsFirstPay: DaysGiftView.Instance.OpenView(); break;
            case UI_GUIDE_DAYS_GIFT_VIEW: MessageManager.Show(Word("ChatView_8500")); break;
            case UI_MUSE_SPECIAL when argument != null: MuseView.Instance.OpenView(MuseView.OpenType.Muse, argument); break;
            case not (UI_FLOWERLOG or UI_HUNDREDGIFT or UI_COMMUNITY or UI_MUSE_SPECIAL): openByUIGuideID2(feature); break;
        }
    }

    private void AskToHelp(string question, string yes, ClickCallback help) => WhileOpen.Choose(question, help, yes);

    private static bool IsOpen(int gate) => OpenLevelLimitManager.CheckOpenState(gate, true);

    private static bool Is<T>(string? field, out T number) where T : struct, IBinaryInteger<T> => T.TryParse(field, null, out number);
}
