/*
 * Checks how a monster reports its health and shield, finds the row of its kind, ranks its
 * attackers and is scaled to a scene. Callbacks write into _stage.Notes or a local string, and
 * each Take returns only what came since the previous one. App.Step moves time on by frames, which
 * decides when health is shown.
 */
using com.game.consts;
using com.game.data;
using com.game.vo;
using com.world.bases;
using com.world.bases.consts;
using Lanternvale.Engine;
using PCustomDataType;

namespace Lanternvale.Tests.Model;

public sealed class MonsterTests : IDisposable
{
    /// <summary>
    /// Kind 77 must have no row, and 900000 is the row that a story npc uses whatever its
    /// monsterId.
    /// </summary>
    private readonly Stage _stage = new(new SysMonsterVo { unikey = 5, id = 5, icon = 50, lvl = 3, quality = 3, buff_resist = "[1,2]" }, new SysMonsterVo { unikey = 900000, id = 900000 });

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Health_is_shown_twice_a_second_and_death_at_once()
    {
        var monster = new MonsterVo { Id = 9, monsterId = 5 };
        monster.DataUpdatedHandler.Add(_ => _stage.Notes.Add("shown"));
        Stage.Me.DataUpdatedWithParam += (_, _, param) => _stage.Notes.Add($"{((MonsterParamStruct)param!).MonsterId}");
        // Enough frames pass first that the first change is shown immediately.
        Frames(30);
        monster.CurHp = 100;
        Assert.Equal("5, shown", _stage.Take());
        Frames(6);
        // The player's listeners hear both changes at once, while the display waits. It is still
        // silent after 6 + 5 frames and catches up with a single call within the next two.
        monster.CurHp = 90;
        monster.CurHp = 80;
        Assert.Equal("5, 5", _stage.Take());
        Frames(5);
        Assert.Equal("", _stage.Take());
        Frames(2);
        Assert.Equal("shown", _stage.Take());
        // Death skips the wait, and repeating 0 reports nothing more.
        monster.CurHp = 0;
        monster.CurHp = 0;
        Assert.Equal("5, shown", _stage.Take());

        static void Frames(int count) { while (count-- > 0) App.Step(); }
    }

    [Fact]
    public void A_kind_without_a_row_is_still_a_monster()
    {
        // Health is kept and reported without a row, but icon and level stay 0 even when assigned.
        var unknown = new MonsterVo { monsterId = 77 };
        MonsterParamStruct? told = null;
        Stage.Me.DataUpdatedWithParam += (_, _, param) => told = (MonsterParamStruct?)param;
        unknown.CurHp = 10;
        unknown.Icon = 1;
        unknown.lvl = 1;
        Assert.Equal((10ul, 77u, 0, 0), (unknown.CurHp, told!.MonsterId, unknown.Icon, unknown.lvl));

        var known = new MonsterVo { monsterId = 5 };
        Assert.Equal((50, 3), (known.Icon, known.lvl));
        Assert.Equal([1, 2], known.buff_resist!);
        Assert.Equal(900000, new MonsterVo { monsterId = 5, isStoryNpc = true }.MonsterVO!.id);
    }

    [Fact]
    public void The_most_hated_goes_first()
    {
        var monster = new MonsterVo { monsterId = 5, Level = 2 };
        Assert.True(monster.isHaveHatred);
        var (one, other) = (Attacker(new PlayerVo { Id = 1 }), Attacker(new PlayerVo { Id = 2 }));
        var companion = Attacker(new TrumpVo { Id = 3, Type = DisplayType.PET, MasterDisplay = other });
        string List() => string.Join(' ', monster.HatredValues.Select(hatred => $"{hatred.id}:{hatred.value}"));

        // An attacker that is null, or a pet without a master, adds no entry.
        monster.AddHatred(attackDisplay: null, 5, attNow: true);
        monster.AddHatred(Attacker(new TrumpVo { Type = DisplayType.PET }), 5, true);
        monster.AddHatred(one, 100, false);
        monster.AddHatred(one, 100, false);
        Assert.Equal("1:1100", List());
        // A pet's hatred counts for its master, so the entry carries id 2. A new entry goes to the
        // end even with the higher value.
        monster.AddHatred(companion, 320, false);
        Assert.Equal("1:1100 2:1320", List());
        // The next hit lets the higher total move to the front.
        monster.AddHatred(other, 1, false);
        Assert.Equal("2:1321 1:1100", List());
        // With attNow the attacker goes first although 1100 is below 1321.
        monster.AddHatred(one, 0, true);
        Assert.Equal("1:1100 2:1321", List());

        SeenPlayer Attacker(DisplayVo vo) => new(vo, []);
    }

    [Fact]
    public void Monsters_are_fitted_to_level_and_scene()
    {
        var monster = new MonsterVo { AttPMin = 101, DefP = 7 };
        // Ratios are ten-thousandths and fractions are dropped: 101 * 1.5 = 151.5 becomes 151.
        monster.setAttrByMonsterAdapt(new() { att_p_min = 15000, def_p = 10000 });
        Assert.Equal((151u, 7u), (monster.AttPMin, monster.DefP));
        // This scales the values already fitted: key 3 halves 151 to 75, and key 8 doubles the
        // defence of 7.
        monster.SetAdaptRatioList([new() { key = 8, val = 20000 }, new() { key = 3, val = 5000 }]);
        Assert.Equal((14u, 75u), (monster.DefP, monster.AttPMin));
    }

    [Fact]
    public void A_shield_tells_its_changes()
    {
        var changes = "";
        var monster = new MonsterVo { OnSheldDefChange = (now, most) => changes += $"{now}/{most} " };
        monster.MaxShielDef = 10;
        // The second assignment of 4 is no change and stays silent.
        monster.CurSheldDef = 4;
        monster.CurSheldDef = 4;
        Assert.Equal("0/10 4/10 ", changes);
    }
}
