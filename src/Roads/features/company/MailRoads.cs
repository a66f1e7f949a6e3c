namespace Lanternvale.Roads;

[Excused("MailView/right/tab/ckb_mail/hhhd", "a new sign-in with MailView",
    "opening of MailView is lost: MailView/", "after every press, Midnight with MailView: MailView/",
    Because = "each opening reads one more letter, and the last one may be left unread")]
public sealed class MailRoads : Road
{
    private const uint Whetstone = 100012, MarketNight = 20091;

    private static MailMode Mode => MailMode.Instance;

    public void Letters_are_read_emptied_and_thrown_away()
    {
        AsVeteran();
        Expect(() => Mode.ShowTips);
        RaiseMenu();
        Click("btn_youjian");
        See("kept your lamp burning");
        Station("letter");
        Rises(() => Me.gold, () => Click("btn_queding"));
        Toast("MailControl.AcceptSuccess");
        Gone("btn_queding");

        Click("Found on the meadow");
        See("under the big willow");
        Gone("left/content_bar"); // the letter before was longer
        Click("btn_deleteread");
        Gone("Welcome back");
        See("btn_queding"); // read, but its gift has kept it
        Click("btn_deleteread");
        Toast("MailMode_200");

        Rises(() => Hero.Count(Whetstone), () => Click("btn_get"));
        Toast("MailControl.oneKeyGetSuccess");
        See("ckb_mail/hhhd");
        Click("The lamp oil is in");
        Gone("ckb_mail/hhhd");
        Click("btn_deleteread");
        See("Mail.None");
        Station("empty");

        Click("ckb_floor");
        Rises(() => Me.gold, () => Click("btn_get"));
        Gone("ckb_floor/hhhd");
        Mode.OneKeyDelAll();
        Toast("MailControl.oneKeyDelSuccess");
        See("Mail.None");
    }

    public void A_letter_that_comes_while_one_reads_is_no_news_afterwards()
    {
        AsVeteran();
        Open<MailView>();
        Open(() => Hero.Mail("A late one", "It has been raining."));
        Click("A late one");
        See("It has been raining.");
        Click("right/bg/btn_close");
        Closed<MailView>();
        Expect(() => !Mode.ShowMainViewSmallIconTips);
    }

    public void A_late_answer_about_another_letter_leaves_the_open_one_alone()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_MAIL);
        See("btn_queding");
        Push(new MailTakeAttachMsg_12_4 { mailId = 0 });
        Toast("MailControl.AcceptSuccess");
        Reads("Money/gold/value", "20000");
    }

    public void What_finds_no_room_waits_in_the_mail()
    {
        AsBeginner(level: 20);
        var stack = Belongings.StackOf(Whetstone);
        Hero.Set(Whetstone, 0);
        Hero.Give(Item(Whetstone, stack * Hero.Goods.FreeCells(GoodsConst.REPOS_BAG) + 5));
        Click("mailTips");
        Expect(() => !Mode.ShowMainViewSmallIconTips);
        Stays(() => Hero.Count(Whetstone), () => Click("btn_queding"));
        Refused(No.Room);
        Click("btn_get");
        Refused(No.Room);

        Hero.Set(Whetstone, 0);
        Click("btn_queding");
        Expect(() => Hero.Count(Whetstone), 5);
    }

    public void A_letter_that_came_while_the_game_was_closed_is_told_of_at_the_next_start()
    {
        AsBeginner(level: 20);
        SignInAgain(static hero => hero.Mail("A late one", "It has been raining."));
        SignInAgain();
        Click("mailTips");
        See("It has been raining.");
        Click("right/bg/btn_close");
        Gone("mailTips");
        LoseAnswer<MailGetBoxListMsg_12_1>(Mode.RequestMailBasicInfo);
        Gone("mailTips");
    }

    public void The_news_open_by_themselves_in_a_city_once_a_day()
    {
        AsBeginner(map: MarketNight, level: 10);
        Opened<MailView>();
        Reads("gongGao/bg/biaoti/title", "Thousand Lanterns");
        See("Texture1");
        Station("news");
        Click("Market Night is back");
        See("Texture0");
        Gone("Texture1");
        Gone("ckb_gongGao/hhhd");
        Click("Thousand Lanterns"); // from the cache
        Expect(() => Picture("Texture0").Transform.LocalPosition.Y - Picture("Texture1").Transform.LocalPosition.Y, Picture("Texture0").Height - 1f);
        Click("MailView/btn_close");

        Mode.IsFirst = true;
        Mode.GetGongGaoInfo();
        Wait(1);
        Expect(() => !Mode.IsOpenFirstGongGao);

        SignInAgain();
        Expect(static () => Mode.listNotices.Count, 2);
        Expect(static () => !Mode.GetGongGaoShowTips());
    }

    public void News_that_were_read_while_they_had_to_wait_do_not_open_again()
    {
        AsVeteran();
        Open(static () => Lifetimes.Map.Ask("Are you ready?", static () => { }));
        Mode.IsFirst = Mode.IsOpenFirstGongGao = true;
        Moments.Run<BarOpened>();
        Confirm("ready");
        Open(UIGuideConst.UI_GUIDE_MAIL);
        See("gongGao");
        Click("MailView/btn_close");
        Stays(static () => ViewManager.openViewList.Exists(static view => view is MailView), () => Wait(3));
    }

    public void An_announcement_shows_only_its_own_pictures_and_only_from_the_web()
    {
        AsVeteran();
        var own = $"{Files.PersistentFolder}/private.png";
        Files.Write(own, PictureFile.EncodePng(new("private", 8, 8)));
        Push(new ChatNoticeInfoMsg_10_54 { list = [new() { id = 8, title = "No pictures", link = "" }, new() { id = 9, title = "A file", link = "file://" + own }] });
        Expect(() => Mode.listNotices.Count, 4);
        Open(UIGuideConst.UI_GUIDE_MAIL);
        Click("ckb_gongGao");
        foreach (var title in (string[])["No pictures", "A file"])
        {
            Click("Market Night is back");
            See("Texture0");
            Click(title);
            Wait(1);
            Gone("Texture0");
        }
    }

    private Picture Picture(string name) => Find<Picture>(name);
}
