/*
 * Describes the bonus that an outfit earns as a whole, once for refining and once for
 * strengthening. Describe takes the lowest level among the places, then searches the table
 * downward for the bonus in force and upward for the next one. The subclasses supply the level of
 * a place, the table row for a level and the words.
 */
namespace com.game.module.Role;

/// <summary>Some levels give a bonus when every place of the outfit has reached them.</summary>
public abstract class OutfitTips<T> : GotoTips<T> where T : OutfitTips<T>, new()
{
    /// <summary>The key of "all at level {0}".</summary>
    protected abstract string Header { get; }

    protected abstract uint LevelOf(PEquipPos place);

    /// <summary>The number by which a level is known and what it gives, which may be nothing; none beyond the table.</summary>
    protected abstract (int Number, uint[][] Bonus)? Level(uint level);

    protected override (string?, string?) Describe()
    {
        // Rows without a bonus are passed over. If the lowest place is at 7 and only rows 5 and 10
        // of 5 to 10 give something, now goes 7, 6, 5 and next goes from 6 up to 10. A missing row
        // ends either search and leaves that step null.
        var levels = RoleMode.Instance.equipPos.ConvertAll(LevelOf);
        // An outfit without places counts as level 0, where Min alone would throw.
        var now = levels.DefaultIfEmpty().Min();
        while (Level(now) is { Bonus: [] }) now--;
        var next = now + 1;
        while (Level(next) is { Bonus: [] }) next++;
        // Progress counts the places that have reached next, out of all places.
        return (
            Level(now) is { } reached ? Reached(Word(Header, reached.Number)) + "\n" + Bonus(reached.Bonus) : null,
            Level(next) is { } ahead ? Underway(Word(Header, ahead.Number), levels.Count(level => level >= next), levels.Count) + "\n" + Bonus(ahead.Bonus) : null);
    }
}

public sealed class GotoTips_RefineView : OutfitTips<GotoTips_RefineView>
{
    protected override int Destination => UIGuideConst.UI_GUIDE_REFINE;
    protected override string NoStep => "GotoTips_RefineView_100";
    protected override string Header => "GotoTips_RefineView_200";

    protected override uint LevelOf(PEquipPos place) => place.refine;

    protected override (int, uint[][])? Level(uint level) => BaseDataMgr.instance.Find<SysPurify>(level) is { } row ? (row.star, row.target) : null;
}

public sealed class GotoTips_StrengView : OutfitTips<GotoTips_StrengView>
{
    protected override int Destination => UIGuideConst.UI_GUIDE_EQUIP;
    protected override string NoStep => "GotoTips_StrengView_100";
    protected override string Header => "GotoTips_StrengView_200";

    protected override uint LevelOf(PEquipPos place) => place.stren;

    protected override (int, uint[][])? Level(uint level) => BaseDataMgr.instance.Find<SysStrenthVo>(level) is { } row
        ? (row.strenlvl, Array.ConvertAll(row.att, static pair => Array.ConvertAll(pair, static number => (uint)number)))
        : null;
}
