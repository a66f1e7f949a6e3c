using Guild = Lanternvale.PracticeServer.Rules.Guild;

namespace Lanternvale.Roads;

public sealed class GuildVaultRoads : Road
{
    private const uint FirstDoor = 47101;

    private VaultRules.Race Race => Hero.Guild()!.Record<VaultRules.Race>();

    public void The_guild_signs_up_and_a_keeper_falls_in_two_visits()
    {
        AsVeteran();
        RaiseMenu();
        Click("btn_zongpai");
        Click("ckb_activity");
        Click("btn_open", beside: "Guild Vault");
        Click("qizs_our/btn_1"); // nobody is behind it yet
        Closed<GuildTreasureBossTipsView>();
        Station("sign-up");
        Click("btn_sign");
        Toast("GuildTreasureMode_100");
        Gone("btn_sign");
        Advance(TimeSpan.FromSeconds(VaultRules.StartsAfter));
        Reads("race/our", "Kettle : 0/9");
        Click("qizs_our/btn_4");
        See("GuildVault.KeeperLocked");
        Click("GuildTreasureBossTipsView/btn_close");

        Visit(harm: 15_000);
        Open(GuildControl.LeaveFight);
        Opened<GuildTreasureView>(seconds: 30);
        Click("qizs_our/btn_1");
        Reads("GuildTreasureBossTipsView/hp/label", FormattableString.Invariant($"{100 - Race.Chain[0].Lost / 600.0:N1}%"));
        Expect(() => Race.Chain[0].Lost >= 15_000);
        Station("keeper");
        Click("GuildTreasureBossTipsView/btn_close");

        Visit(harm: 45_000);
        Opened<GuildTreasureView>(seconds: 30);
        See("qizs_our/btn_1/occupation");
        Reads("race/our", "1/9");
        Reads("entries/value", "10");
        Advance(TimeSpan.FromMinutes(20));
        Until(() => Text("race/enemy").Contains("3/9"), 8);
        Station("race");
        Click("btn_hurt");
        Reads("item0/name", Hero.Name);
        Station("strongest");
        Push(new GuildVaultRankMsg_126_3());
        Gone("item0/name");
        Click("GuildTreasureRewardView/btn_close");
        Click("btn_reward");
        Reads("item0/name", "Doormat");
        Station("spoils");
    }

    public void The_last_keeper_belongs_to_the_guild_that_is_through_first()
    {
        AsVeteran();
        Open(GuildTreasureControl.Instance.Send_126_2);
        Toast("GuildTreasureMode_100");
        Advance(TimeSpan.FromMinutes(51));
        foreach (var (i, keeper) in Race.Chain.SkipLast(1).Index()) keeper.Lost = Row<SysMonsterVo>(Row<SysGuildVaultVo>(i + 1).monster).hp;
        Click("btn_GuildTreasure");
        Reads("race/our", "9/9");
        Reads("boss/owner", Race.Rival);
        Click("btn_boss");
        Toast("GuildTreasureView_100");
        Race.IsFirstThrough = true;
        Race.Entered[Hero.Id] = VaultRules.Entries;
        Until(() => Text("boss/owner") == "Kettle", 8);
        Station("hoard");
        Click("btn_boss");
        Click("btn_go");
        Toast("GuildTreasureBossTipsView_200");
    }

    public void Who_fells_the_last_keeper_reads_what_it_has_brought()
    {
        AsVeteran();
        Open(GuildTreasureControl.Instance.Send_126_2);
        Advance(TimeSpan.FromSeconds(VaultRules.StartsAfter));
        foreach (var (i, keeper) in Race.Chain.SkipLast(1).Index()) keeper.Lost = Row<SysMonsterVo>(Row<SysGuildVaultVo>(i + 1).monster).hp;
        Race.IsFirstThrough = true;
        Click("btn_GuildTreasure");
        Click("btn_boss");
        Click("btn_go");
        Until(() => Hero.Place is { Beasts: [_] }, 20);
        Open(() => Hero.Place!.Beasts[0].Hurt(Hero, 100_000_000));
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(letter => letter.Title == "The vault is ours" && letter.Text.Contains(Race.Rival)));
    }

    public void The_button_asks_when_the_time_is_up_and_leaves_with_the_race()
    {
        AsVeteran();
        Expect(() => GuildTreasureMode.Instance.m_state, GuildTreasureMode.SigningUp); // asked for at signing in
        Open(GuildTreasureControl.Instance.Send_126_2);
        Advance(TimeSpan.FromSeconds(VaultRules.StartsAfter));
        See("btn_GuildTreasure");
        Race.Chain[0].By[Hero.Id] = 500;
        Advance(TimeSpan.FromSeconds(VaultRules.Lasts - 5));
        NotSent("126_1");
        Gone("btn_GuildTreasure", seconds: 15);
        Sent("126_1");
        Expect(() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "The race to the vault"), 1);
    }

    public void Where_no_player_manages_the_guild_a_look_is_enough()
    {
        AsVeteran(stage: static hero =>
        {
            hero.LeaveGuild();
            Guild.Find(hero.World, 1)!.Admit(Member.Of(hero), GuildPosition.NormalMember);
        });
        Open(UIGuideConst.UI_TREASURE);
        Gone("btn_sign");
        Advance(TimeSpan.FromSeconds(VaultRules.StartsAfter));
        Reads("race/our", "Readers : 0/9");
    }

    public void Four_are_too_few()
    {
        AsVeteran(stage: hero => hero.Guild()!.Members = [.. hero.Guild()!.Members.OrderBy(static member => member.Post).Take(4)]);
        Open(UIGuideConst.UI_TREASURE);
        Click("btn_sign");
        Toast("GuildTreasureView_300");
        NotSent("126_2");
    }

    private static void Opens(GuildTreasureBossTipsView view) => view.OpenView([[900013, 30]], 971111, FirstDoor, new() { lvl = 40, hp = 5, hpFull = 8 }, true);

    private void Visit(ulong harm)
    {
        Click("qizs_our/btn_1");
        Click("btn_go");
        Arrive(FirstDoor);
        Expect(() => Hero.Place!.Beasts.Count, 1);
        Station("door");
        Open(() => Hero.Place!.Beasts[0].Hurt(Hero, harm));
    }
}
