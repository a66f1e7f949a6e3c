namespace Lanternvale.Roads;

/// <summary>The stories that interrupt a dungeon, and those between its last blow and its award.</summary>
public sealed class DungeonStoryRoads : DungeonRoad
{
    private const uint ScarecrowAcre = 20003, OldTusk = 1204;

    public void The_last_story_of_a_dungeon_comes_before_its_award()
    {
        BeginTaskIn(Pantry, task: 100023);
        Open<ChatView>(); // it would hide the stage
        Dungeon.Win();
        HearOutAndCollect();
    }

    public void Three_stars_earn_the_story_of_the_way_out()
    {
        BeginTaskIn(CandleYard, task: 100030);
        Dungeon.Win();
        HearOutAndCollect();
    }

    public void Fewer_stars_go_straight_to_the_award()
    {
        BeginTaskIn(CandleYard, task: 100030);
        Advance(TimeSpan.FromSeconds(200));
        Dungeon.Win();
        Opened<CopyAwardView>(seconds: 1);
    }

    public void The_birth_of_a_boss_stops_the_fight_for_its_story()
    {
        BeginTaskIn(ScarecrowAcre, task: 100011);
        var boss = Dungeon.Spawn(OldTusk, new(Hero.X + 4, Hero.Y));
        Opened<StoryView>(seconds: 15);
        Expect(() => boss.IsAlive);
        PausesAndGoesOn();
        Until(() => !boss.IsAlive, 30);
    }

    public void A_wound_of_the_boss_and_one_of_the_hero_each_have_their_story()
    {
        BeginTaskIn(CandleYard, task: 100030);
        var table = StoryMode.Instance.ScriptEntryList;
        var full = Summon(OldTusk).Monster!.Hp;
        table.Add(new ScriptHpChangeEntry
        {
            ScriptName = "old_tusk", RoleType = StoryConst.MONSTER, Id = $"{OldTusk}", hpComparator = "<", hpValue = $"{full}",
        });
        PausesAndGoesOn();
        Expect(() => MapControl.CanPlayMonsterHpChangeStory);

        table.Add(new ScriptHpChangeEntry { ScriptName = "the_king_is_asked", Id = StoryConst.SELF_ID, repeat = true });
        Open(() => Me.CurHp--);
        PausesAndGoesOn();
        Me.CurHp--;
        Wait(1);
        Closed<StoryView>();
    }

    /// <summary>In the dungeon that the main task asks for, without its monsters.</summary>
    private void BeginTaskIn(uint map, uint task)
    {
        WithStories();
        AsBeginner(level: 24, stage: hero => TaskRules.StartAt(hero, task));
        EnterEmpty(map);
        Expect(() => BattleMode.Instance.IsHalfAutoSystem);
    }

    private void PausesAndGoesOn()
    {
        Opened<StoryView>(seconds: 15);
        Wait(0.5f);
        Stays(() => Dungeon.Elapsed, () => Wait(1));
        Closed<StoryView>(seconds: 120);
        Rises(() => Dungeon.Elapsed, () => Wait(1));
        Expect(() => !MapMode.InStory && MonsterMgr.CanSetAi && BattleMode.Instance.IsHalfAutoSystem);
        See("materialsCopy/time");
        Falls(BattleView.Instance.GetLeftTime, () => Wait(2));
    }

    private void HearOutAndCollect()
    {
        Opened<StoryView>();
        Closed<ChatView>();
        Closed<CopyAwardView>();
        Wait(2);
        Station("story");
        Opened<CopyAwardView>(seconds: 120);
        Wait(2);
        Station("award");
        Arrive(Town, seconds: 30);
        Sent("8_24");
        See("btn_bigjineng");
        var before = Here;
        Hold(Key.D, 0.5f);
        Expect(() => Apart(before, Here) > 1); // perhaps along a wall
    }
}
