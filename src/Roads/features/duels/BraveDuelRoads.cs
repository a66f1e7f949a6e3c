using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

[Spared("BraveDuelView/btn_start", "BraveDuelResultView/btn_back", Because = "they leave the map")]
public sealed class BraveDuelRoads : MatchRoad
{
    private static BraveDuelMode Mode => BraveDuelMode.Instance;

    public void Wounds_come_along_and_the_next_match_follows_with_broth()
    {
        AsVeteran(stage: static hero => hero.Record<BraveRules.Run>().SpentMana = 900);
        Click("btn_bd");
        Reads("curWin", "2");
        Station("lobby");
        Click("item/1");
        Station("item");
        Falls(() => Mode.braveDuelInfo!.score, () => Click("btn_use"));
        Reads("item/1/v0", "40");
        Click("auto");
        Cancel("BraveDuelView_300");
        Expect(() => !Find<Toggle>("auto").Value);
        Click("auto");
        Confirm("BraveDuelView_300");
        Click("BraveDuelView/btn_close");
        Click("btn_bd");
        Expect(() => Mode.AutoFight && Find<Toggle>("auto").Value);

        Click("btn_start");
        Arrive(Contest.BraveMap, seconds: 15);
        Expect(() => Me.CurHp, Mode.braveDuelInfo!.hp);
        Expect(() => Me.CurMp < Me.Mp - 800 && Me.CurMp > Me.Mp - 1000);
        Face(Contest.BraveMap);
        Station("fight");
        Me.CurHp = Me.Hp * 2 / 5;
        Rises(() => InBag(400046), BeatRobot);
        Reads("jifen", "3");
        Expect(() => Mode.braveDuelInfo!.hp < Me.Hp * 0.6);
        Station("won");
        GoHome();
        Opened<MatchingView>();
        Expect(() => Mode.UsesOf(BraveRules.Soup) == 1 && Mode.braveDuelInfo!.hp > Me.Hp / 2);
        Face(Contest.BraveMap);
        Rival.IsUnbeatable = true;
        Advance(TimeSpan.FromSeconds(Contest.SecondsLeft + 1));
        Toast("BraveDuelControl_100");
        Reads("BraveDuelResultView/title", "PvPDuelResultView_300");
        GoHome();
        Click("MatchingView/btn_cel");
        Click("BraveDuelView/btn_close");
        Expect(() => !Mode.AutoMatchNext);
        Advance(TimeSpan.FromDays(1));
        Expect(() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "Brave Duel"), 1);
    }

    public void Whoever_goes_on_from_a_duel_finds_no_lobby_there()
    {
        const uint meadow = 10001;
        AsVeteran();
        Click("btn_bd");
        Click("btn_start");
        Arrive(Contest.BraveMap, seconds: 15);
        Mode.AutoMatchNext = true; // as after any fight but the first, with "Auto" ticked
        Open(static () => MapMode.Instance.changeScene(meadow));
        Confirm();
        Arrive(meadow);
        Wait(3);
        Closed<BraveDuelView>();
        Open(UIGuideConst.UI_GUIDE_ARENA);
        Click("hero_3/btn_fight");
        Arrive(MapTypeConst.ARENA_MAP);
        Wait(3);
        Open(static () => MapMode.Instance.changeScene(meadow));
        Confirm();
        Arrive(meadow);
        Wait(1);
        Closed<ArenaView>();
    }

    public void The_lists_open_an_item_runs_out_and_all_begins_anew()
    {
        AsVeteran(stage: static hero => hero.Record<BraveRules.Run>().Uses[BraveRules.Tea] = 3);
        Open(UIGuideConst.UI_BRAVE_DUEL);
        Click("btn_toplist");
        Reads("bottom/area", "Section 5");
        See("grid/item0/items/0");
        Click("function/2");
        Station("ranking");
        Click("BraveDuelRankView/btn_close");
        Click("btn_reward");
        Reads("bottom/rank", "80 points reached");
        Expect(() => Find<RowList>("reward/panel/grid").Count, 5);
        Station("rewards");
        Click("BraveDuelRewardView/btn_close");

        Click("item/3");
        Reads("need/v0", "15");
        Dead("btn_use");
        Click("tips/btn_close");
        Open(() => Mode.UseItem(BraveRules.Tea, check: false));
        Refused(No.TimesLeft);
        Click("btn_reset");
        Confirm("BraveDuelView_100");
        Reads("item/3/num", "3");
        Reads("curWin", "0");
        AdvanceTo(BraveRules.Hours.In(Hero.World).Closes);
        Dead("btn_start");
    }

    private static void Opens(BraveDuelResultView view) =>
        view.OpenView(new() { result = 1, win = 3, winScore = 6, killScore = 20, goodsList = [new() { key = 100095, val = 2 }] });
}
