using Lanternvale.ProtocolMirror;
using static Lanternvale.PracticeServer.Rules.ChatRules;

namespace Lanternvale.Roads;

// Where links lead, and the channels that not everybody has.
public sealed partial class ChatRoads
{
    public void Links_lead_to_a_thing_a_team_a_panel_and_a_place()
    {
        OpenChat();
        Follow($"SHOWITEM#{Loudspeaker}#1", "this horn");
        Opened<GoodsTipsView>();
        Open(() => GoodsTipsView.Instance.CloseView());

        var team = Team.Found(Cast["Corin"], 0);
        Follow($"invite_team_map#{team.Id}#0", "join me");
        Sent("50_5");

        Follow($"fight_npc_help#{Cast["Corin"].Id}#1#the miller", "lend a hand");
        See("the miller");
        Cancel();
        NotSent("6_22");

        Follow("fight_robber_help#1#7#a robber", "after him");
        Confirm("a robber");
        Sent("4_1");

        Follow($"openview##{UIGuideConst.UI_GUIDE_WING}#", "new wings");
        Opened<WingView>();
        Click("WingView/btn_close");

        Push(Rumour(8, [1001], ["0#10001#40#40"]));
        Click("function/btn_laba");
        var from = Here;
        ClickLink("Go there");
        Closed<ChatView>();
        Expect(() => Here != from);
    }

    public void Links_to_offers_mind_what_the_player_has_done()
    {
        OpenChat();
        Follow("openview#350", "seven days");
        Opened<DaysGiftView>();
        Open(() => DaysGiftView.Instance.CloseView());

        MallMode.Instance.moneyList.Clear();
        ClickLink("seven days");
        Toast("ChatView_8500");
        Closed<DaysGiftView>();
    }

    public void Ones_own_piece_is_shown_now_and_then_and_looked_at()
    {
        OpenChat();
        var piece = Hero.Goods.Worn.First();
        Open(() => ChatControl.Instance.ReqShowEquip(piece.id, ToWorld));
        Toast("ChatControl_700");
        Open(() => ChatControl.Instance.ReqShowEquip(piece.id, ToWorld));
        Toast("ChatControl_900");
        NotSent("10_50");
        ClickLink(Row<SysEquipVo>(piece.goodsId).name);
        Opened<EquiptTipsView>();
        Station("own");
        Click("btn_praise");
        Expect(() => GoodsConst.GetEquipPGoodsInfoById(piece.id)!.praise == 1);
    }

    public void A_piece_at_the_auction_is_looked_at_while_it_is_there()
    {
        AsVeteran();
        var (house, seller) = (AuctionHouse.Of(Hero.World), Cast["Odette"]);
        var lot = house.Add(seller, seller.Goods.Worn.First(), price: 5000);
        Open(() => ChatControl.Instance.ReqShowAuctionEquiptInfo(lot.Id));
        See(Row<SysEquipVo>(lot.Goods.goodsId).name);
        house.Lots.Remove(lot);
        Open(() => ChatControl.Instance.ReqShowAuctionEquiptInfo(lot.Id));
        Refused(ShowingRules.Gone);
    }

    public void The_factions_lines_and_rumours_are_for_its_members()
    {
        AsVeteran();
        Me.campGroup = Camps.None;
        var rumour = Rumour(3);
        rumour.channel = ToFaction;
        Stays(() => Chat.recMsgList.Count, () => Push(rumour));

        Me.campGroup = 1;
        Push(rumour);
        var line = Cast["Maeve"].Line(ToFaction, "Lamps high, and mind the hats on the way out of the square!");
        line.senderCamp = 1;
        Push(line);
        Click("ChatSmallView/btn_chat");
        See("Chat.Silence");
        Click("btn_camp");
        See("Sandwiches are by the well");
        See("head/camp");
        Gone("btn_roll");
        Station("faction");

        Hero.Record<Allegiance>().Camp = Camps.None;
        Say("For the lamp!");
        Refused(NoMember); // the server knows of no faction
        Expect(() => Find<TextInput>("inp_msg").Text, "For the lamp!");
    }

    private void Follow(string link, string words)
    {
        Hear("Corin", $"[url={link}]{words}[/url]");
        ClickLink(words);
    }
}
