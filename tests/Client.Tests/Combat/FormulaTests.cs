/*
 * Works through GameFormula's damage rules with scripted chance, so that a figure can be compared
 * with one worked out by hand. A case in Cases changes a standard Blow, lists the draws in the
 * order in which the formula asks for them, and names the expected damage and type. The main test
 * sets up fresh rows with NewStage, applies the case, scripts the draws and checks the result
 * together with the number of draws used. Two further tests cover the pause between fatal blows
 * and the running tally of damage.
 */
using com.game.consts;
using com.game.data;
using com.game.vo;
using com.world.bases;
using com.world.bases.consts;
using Lanternvale.Engine;
using Lanternvale.Tests.Model;

namespace Lanternvale.Tests.Combat;

/// <summary>
/// Every figure here was worked out by hand. Unless a case says otherwise, attack 150 meets defence 50 with a skill of 150 % and 10 flat:
/// 150² / 200 × 1.5 + 10 = 178.75. Chance is asked for: hit, critical, (mana), attack, ignoring defence, (element), fatal twice, (stiffness).
/// </summary>
public sealed class FormulaTests
{
    /// <summary>
    /// A draw of 9999 fails the chances set in these cases, while 0 passes. Attack is drawn from
    /// 100 to 200, so a draw of 50 gives 150.
    /// </summary>
    private const int No = 9999, Att150 = 50;
    private const uint Miss = 0, Crit = 2, Normal = 3, Fatal = 11;

    /// <summary>
    /// Only a monster is asked about stiffness, so the last draw is dropped for a player or a pet.
    /// One draw too many or too few fails the case.
    /// </summary>
    private static readonly int[] Usual = [0, No, Att150, No, No, No, No], OnPlayer = Usual[..^1];

    private sealed class Blow
    {
        public BaseRoleVo Attacker = Armed(new PlayerVo { Type = DisplayType.ROLE, job = 1 });
        /// <summary>
        /// Monster 1 and map 1 refer to rows made by NewStage, so a stage must exist before a blow
        /// is worked out.
        /// </summary>
        public BaseRoleVo Defender = Guarded(new MonsterVo { Type = DisplayType.MONSTER, monsterId = 1 });
        public readonly SysSkillBaseVo Skill = new() { att_type = 1, data_per = 15000, data_fixed = 10, skill_group = 111 };
        /// <summary>
        /// Looked up at each use, so a case changes the row that the formula itself will read; the
        /// next stage brings a new one.
        /// </summary>
        public SysMapVo Map => com.game.manager.BaseDataMgr.instance.GetMapVo(1)!;
        /// <summary>
        /// The place of the victim among those struck. Each one after the first takes 7 % less,
        /// down to a tenth: the third gets 0.86 × 178.75 = 153.7, so 154, and the twentieth 17.9,
        /// so 18.
        /// </summary>
        public uint Nth = 1;
    }

    /// <summary>
    /// Given changes the blow before it is struck. And looks at what damage and type don't show,
    /// such as mana or the single elements; without it nothing more is checked.
    /// </summary>
    private sealed record Case(long Damage, int[] Draws, Action<Blow> Given, uint Type = Normal, Func<Blow, DamageParms, bool>? And = null);

    /// <summary>
    /// Static fields are filled in the order of the text, so Usual and OnPlayer must stay above
    /// this table, which copies them. Values per 10 000 recur throughout: a critical blow counts
    /// 1.6 and CritHurt 2000 adds 0.2, so 168.75 × 1.8 + 10 = 313.75, rounded to 314. In the elf
    /// cases the robber is the standard attacker, whose Id was never set and is therefore 0.
    /// </summary>
    private static readonly Dictionary<string, Case> Cases = new()
    {
        ["plain: 178.75"] = new(179, Usual, _ => { }, And: static (_, result) => result.stateType == 0),
        ["stiffening below the monster's 3000"] = new(179, [.. OnPlayer, 2999], _ => { }, And: static (_, result) => result.stateType == 1),
        ["subtracting: 100 × 1.5 + 10"] = new(160, Usual, b => b.Map.formula = 1),
        ["subtracting too much leaves 1, + 10"] = new(11, Usual, b => (b.Map.formula, b.Defender.DefP) = (1, 400)),
        ["11.5 goes up to the even"] = new(12, Usual, b => (b.Map.formula, b.Defender.DefP) = (1, 149)),
        ["14.5 goes down to the even"] = new(14, Usual, b => (b.Map.formula, b.Defender.DefP) = (1, 147)),
        ["× 0.6: 101.25 + 10"] = new(111, Usual, b => b.Map.formula = 3),
        ["× 0.3: 50.625 + 10"] = new(61, Usual, b => b.Map.formula = 4),
        ["× 0.1: 16.875 + 10"] = new(27, Usual, b => b.Map.formula = 7),
        ["an unknown formula gives 1, + 10"] = new(11, Usual, b => b.Map.formula = 8),
        ["magic meets the other defence: 150² / 300 × 1.5 + 10 = 122.5"] = new(122, Usual, b => (b.Skill.att_type, b.Defender.DefM) = (2, 150)),
        ["defence ignored: 225 + 10"] = new(235, [0, No, Att150, 499, No, No, No], b => b.Attacker.DefIgnore = 500),
        ["the least chance to hit still hits at 3000"] = new(179, [3000, .. Usual[1..]], b => b.Defender.Dodge = 20000),
        ["and misses at 3001"] = new(0, [3001, No, No, No], b => (b.Defender.Dodge, b.Skill.blood_per) = (20000, 100), Miss),
        ["critical: 168.75 × 1.8 + 10"] = new(314, [0, 6000, .. Usual[2..]], b => (b.Attacker.Crit, b.Attacker.CritHurt) = (9000, 2000), Crit),
        ["never more than 6000 critical"] = new(179, [0, 6001, .. Usual[2..]], b => b.Attacker.Crit = 9000),
        ["no chance is critical once in ten thousand: 270 + 10"] = new(280, [0, 0, .. Usual[2..]], b => b.Defender.Flex = 500, Crit),
        ["flat, raised and final: (168.75 + 30) × 1.25 + 10 + 5"] =
            new(263, Usual, b => (b.Attacker.HurtP, b.Attacker.HurtAddPerP, b.Defender.HurtReP, b.Attacker.HurtFinal) = (20, 3000, 500, 5)),
        ["lowered by more than all leaves the flat 10"] = new(10, Usual, b => b.Defender.HurtReP = 12000),
        ["both at half: + 7 + 11"] = new(197, Usual, b => (b.Attacker.CurHp, b.Attacker.Revenge, b.Defender.CurHp, b.Attacker.Combo) = (500, 7, 500, 11)),
        ["mana is won at 499 and not burnt at 500"] = new(179, [0, No, 499, 500, .. Usual[2..]],
            b => (b.Attacker.Mp, b.Attacker.MpRecover, b.Attacker.MpBurn, b.Defender.CurMp) = (5, 8, 8, 20), And: static (b, _) => (b.Attacker.CurMp, b.Defender.CurMp) == (5, 20)),
        ["fire: + (100 − 20) × 0.75"] = new(239, WithElement(5000), Elemental, And: static (_, result) => result is { showDamageFire: true, elementDamageVal: 60 }),
        ["thunder: + 40"] = new(219, WithElement(7000), Elemental, And: static (_, result) => result is { showDamageThunder: true, elementDamageThunder: 40 }),
        ["frost is what is left: + 30"] = new(209, WithElement(7001), Elemental, And: static (_, result) => result.elementDamageFrost == 30),
        ["a monster proof against all elements"] = new(179, WithElement(0), b =>
        {
            // The draw of 0 would bring fire; it is still used up, but the damage stays at 179.
            Elemental(b);
            ((MonsterVo)b.Defender).MonsterVO!.element = 7;
        }),
        ["no fire, no element at all"] = new(179, Usual, b => (b.Attacker.RatioThunder, b.Attacker.HurtThunder) = (9000, 40)),
        ["the third victim: × 0.86"] = new(154, Usual, b => b.Nth = 3),
        ["the twentieth: × 0.1"] = new(18, Usual, b => b.Nth = 20),
        ["60 % of the map's power: × 0.75"] = new(134, Usual, b => (b.Map.fight_capacity, b.Attacker.FightPoint) = (1000, 600)),
        ["a double of half strength: 179 / 2, cut"] = new(89, Usual, b => b.Attacker.damage_per = 0.5f),
        ["a red name in the wild: 179 × 0.75, cut"] = new(134, Usual, b => (b.Map.type, ((PlayerVo)b.Attacker).Evil) = (4, 50)),
        ["a hundredth of full health besides"] = new(189, Usual, b => b.Skill.blood_per = 100),
        ["a first blow grows with the last: (18200 + 1300) / 13000 × 90 % = 135 %; 151.875 + 4 + 3"] =
            new(159, Usual, b => (b.Skill.skill_group, b.Skill.data_per, b.Attacker.skills, b.Attacker.refineSkills) = (101, 9000, [10005], [1])),
        ["one calling against another: 168.75 × 1.05 + 10"] = new(187, OnPlayer, b => b.Defender = Rival()),
        ["a fatal blow, even after a miss, takes half"] =
            new(500, [3001, 3000, 99], b => ((b.Defender = Rival()).Dodge, b.Attacker.Fatal) = (20000, 100), Fatal),
        ["a pet takes only the flat part: 30 + 10"] = new(40, OnPlayer, b => (b.Defender, b.Attacker.HurtP) = (Guarded(new TrumpVo { Type = DisplayType.PET }), 20)),
        ["a pet's blow keeps 64 bits"] =
            new(4_000_000_179, Usual, b => b.Attacker = Armed(new TrumpVo { Type = DisplayType.PET, HurtFinal = 4_000_000_000 })),
        ["nobody draws against the unbeatable"] = new(0, [], b => (b.Defender = Rival()).IsUnbeatable = true),
        ["an escorted elf loses its row's 25"] = new(25, [], b => b.Defender = new ElfVo { ElfId = 1 }),
        ["but not twice to one robber"] = new(0, [], b => b.Defender = new ElfVo { ElfId = 1, robRoles = [0] }, 9),
        ["nor to a fourth"] = new(0, [], b => b.Defender = new ElfVo { ElfId = 1, RobbedTimes = 3 }, 10),
    };

    /// <summary>
    /// Only the names go to the test runner, which can list and rerun them one by one; the cases
    /// hold delegates, which it could not store.
    /// </summary>
    public static TheoryData<string> Names => [.. Cases.Keys];

    [Theory, MemberData(nameof(Names))]
    public void Damage_is_as_worked_out_by_hand(string name)
    {
        // Comes before Given, because many cases change the map's row, which belongs to this
        // stage.
        using var stage = NewStage();
        var expected = Cases[name];
        var blow = new Blow();
        var result = new DamageParms();
        expected.Given(blow);
        // The −1 at the end is a marker that must be left over. If the formula asks once too
        // often, none is left; if it asks too seldom, more than one is.
        Randomizer.Script([.. expected.Draws, -1]);
        GameFormula.CalcDamage(blow.Attacker, blow.Defender, blow.Skill, blow.Nth, result, []);
        // Read before the script is emptied in the next line, and emptied before the assertions,
        // so that a failed case leaves no draws behind for others.
        var left = Randomizer.ScriptLeft;
        Randomizer.Script();
        Assert.Equal((expected.Damage, expected.Type, 1), (result.damageVal, result.damageType, left));
        Assert.True(expected.And?.Invoke(blow, result) ?? true);
    }

    [Fact]
    public void Fatal_blows_are_ten_seconds_apart_whoever_strikes()
    {
        using var stage = NewStage();
        // Attacker and victim are new at each strike, so what holds back the second blow can't be
        // stored in either of them; it is kept by GameFormula itself.
        bool Strike() => GameFormula.CalcHitFatal(new PlayerVo { Fatal = 10000 }, Rival(), 10000);
        Assert.True(Strike());
        // The pause ends between 9.9 seconds and 10.1, which the next step reaches.
        Clock.Advance(9.9f);
        Assert.False(Strike());
        Clock.Advance(0.2f);
        Assert.True(Strike());
    }

    [Fact]
    public void The_tally_counts_elements_apart_and_no_more_than_the_victim_had()
    {
        using var stage = NewStage();
        // The victim has only 100 health left, so the real damage stops at 100 though the blow is
        // worth 239.
        var blow = new Blow { Attacker = { CacheDamageVo = new() }, Defender = { CurHp = 100 } };
        Elemental(blow);
        Randomizer.Script(WithElement(0));
        GameFormula.CalcDamage(blow.Attacker, blow.Defender, blow.Skill, new());
        var tally = blow.Attacker.CacheDamageVo!;
        // The blow of 238.75 is rounded up to 239 and its fire share grows with it: 60 × 239 /
        // 238.75 = 60.06.
        Assert.Equal((239, 60.06, 100), (Math.Round(tally.DamageAll, 6), Math.Round(tally.DamageFire, 2), tally.DamageReal));
    }

    private static Stage NewStage()
    {
        // Key 102 joins the attacker's job 1 and the victim's job 2, giving × 1.05. The power
        // factors are steps: 600 of 1000 is 60 %, which passes the step at 50 but not the one at
        // 100, hence × 0.75.
        var stage = new Stage(
            new SysMapVo { unikey = 1, formula = 2 }, new SysMonsterVo { unikey = 1, stiff_opp = 3000 }, new SysJobDamageRatioVo { unikey = 102, ratio = 10500 },
            new SysMapPowerFactorVo { unikey = 1, factor = 50 }, new SysMapPowerFactorVo { unikey = 2, power_percentage = 50, factor = 75 },
            new SysMapPowerFactorVo { unikey = 3, power_percentage = 100, factor = 100 }, new SysRedCostVo { unikey = 10, id = 10, attr = 2500 },
            new SysSkillBaseVo { unikey = 10004, data_per = 13000 }, new SysSkillBaseVo { unikey = 10005, data_per = 18200, data_fixed = 4 },
            new SysSkillRefineVo { unikey = 1, skill_group = 104, data_per = 1300, data_fixed = 3 }, new ConvoyVo { unikey = 1, hurt = 25 });
        Stage.Me.mapId = 1;
        // A static value that would carry over from the test before; −10 lets a fatal blow fall at
        // the very start of the clock.
        GameFormula.CalcHitFatalCD = -10;
        return stage;
    }

    /// <summary>
    /// The element is drawn fifth, after the chance to ignore defence and before the two fatal
    /// ones. It is asked for only if the attacker has fire.
    /// </summary>
    private static int[] WithElement(int draw) => [0, No, Att150, No, draw, No, No, No];

    /// <summary>
    /// The chances are laid end to end: draws up to 5000 bring fire, up to 7000 thunder, and
    /// anything above frost. Only fire meets a defence here, so it adds (100 − 20) × 0.75 = 60, and
    /// the others their full 40 and 30.
    /// </summary>
    private static void Elemental(Blow blow)
    {
        blow.Attacker.RatioFireWall = 5000;
        blow.Attacker.RatioThunder = 2000;
        blow.Attacker.HurtFireWall = 100;
        blow.Attacker.HurtThunder = 40;
        blow.Attacker.HurtIceFrost = 30;
        blow.Defender.DefFireWall = 20;
        blow.Defender.HurtReFireWall = 2500;
    }

    /// <summary>
    /// A player, so no stiffness is drawn, and of job 2, so that the job ratio applies.
    /// </summary>
    private static BaseRoleVo Rival() => Guarded(new PlayerVo { Id = 2, Type = DisplayType.ROLE, job = 2 });

    /// <summary>
    /// Changes the given role and hands it back, so that it fits into an initializer. Health is
    /// full, which keeps the bonuses for half health out of the usual figures.
    /// </summary>
    private static BaseRoleVo Armed(BaseRoleVo role)
    {
        role.AttType = AttType.phy;
        role.AttPMin = 100;
        role.AttPMax = 200;
        role.Hp = 1000;
        role.CurHp = 1000;
        return role;
    }

    /// <summary>
    /// Sets only the physical defence; a case with magic has to set DefM itself.
    /// </summary>
    private static BaseRoleVo Guarded(BaseRoleVo role)
    {
        role.DefP = 50;
        role.Hp = 1000;
        role.CurHp = 1000;
        return role;
    }
}
