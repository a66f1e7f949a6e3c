using com.game.module.Advance;

namespace Lanternvale.PracticeServer.Rules;

// Pills, skills and equipment, and what all of it gives.
public abstract partial class Track
{
    private const int VeteranStage = 3, LevelsAStage = 18, Whole = 10_000, FirstPieces = 41_000;
    private const double PerStar = 0.2;

    protected virtual Refusal DoesNotFit => TooEarly;

    /// <summary>The plain piece of each slot.</summary>
    private IEnumerable<SysEquipVo> PlainPieces => Rows<SysEquipVo>().Where(piece => piece is { id: >= FirstPieces, lvl: 1 } && piece.type == (int)equipment);

    public uint TakeTalent(Hero hero)
    {
        var (progress, stage) = Present(hero);
        return Take(hero, stage.TalentPill, ref progress.Talent);
    }

    public uint TakeGrowth(Hero hero)
    {
        var (progress, stage) = Present(hero);
        return Take(hero, stage.GrowthPill, ref progress.Grow);
    }

    /// <summary>Answers all the skills.</summary>
    public List<PKeyValue> RaiseSkill(Hero hero, byte pos)
    {
        var slot = Of(hero).Skills.Find(skill => skill.key == pos) ?? throw TooEarly;
        var skill = Row<SysSkillBaseVo>(slot.val);
        Need(skill.goods_need is [_, ..], Mastered);
        hero.Pay(Items(skill.goods_need));
        slot.val = (uint)skill.next;
        return Of(hero).Skills;
    }

    /// <summary>Where its worn equipment lies.</summary>
    internal byte Wardrobe => location;

    internal bool IsFor(SysEquipVo row) => row.type == (int)equipment;

    internal bool Fits(Hero hero, SysEquipVo row) => row.lvl <= Of(hero).Stage;

    public void PutOn(Hero hero, uint id)
    {
        var piece = hero.Goods.Carried(id);
        var row = Row<SysEquipVo>(piece.goodsId);
        Need(IsFor(row), No.SuchThing);
        Need(Fits(hero, row), DoesNotFit);
        var before = hero.Goods[location].Find(worn => worn.pos == row.pos);
        hero.Goods.Put(piece, location, row.pos);
        if (before != null) hero.Goods.Put(before, GoodsConst.REPOS_BAGEQUIP);
    }

    public void TakeOff(Hero hero, uint id) => hero.Goods.Return(hero.Goods[location].Find(worn => worn.id == id) ?? throw No.Goods);

    internal virtual void AddTo(Attributes sum, Hero hero)
    {
        if (Of(hero) is not { Stage: > 0 } progress || StageAt(progress.Stage) is not { } stage) return;
        AddStar(sum, progress, stage);
        if (progress.Talent > 0)
        {
            var growth = Whole + Numbers(Row<SysItemVo>(stage.GrowthPill[0]).attr)[0] * (long)progress.Grow;
            foreach (var pair in Numbers(Row<SysItemVo>(stage.TalentPill[0]).attr).Chunk(2))
                sum.Add((PropertyConst)pair[0], growth * pair[1] * progress.Talent / Whole);
        }
        foreach (var skill in progress.Skills.Select(static slot => Row<SysSkillBaseVo>(slot.val))) sum.Add((PropertyConst)skill.key, skill.value);
        foreach (var piece in hero.Goods[location])
        {
            var row = Row<SysEquipVo>(piece.goodsId);
            uint[][] gives = [[(uint)PropertyConst.hp, row.hp], [(uint)PropertyConst.def_p, row.def_p], [(uint)PropertyConst.def_m, row.def_m], .. row.extra_attr];
            foreach (var one in gives) sum.Add((PropertyConst)one[0], (long)(one[^1] * (1 + PerStar * piece.star)));
        }
    }

    /// <summary>The star reached, and the share of its step that the wish value already grants.</summary>
    protected virtual void AddStar(Attributes sum, Progress progress, TrackStage stage)
    {
        var attributes = stage.Attributes(progress.Star);
        sum.Add(attributes);
        foreach (var (pair, gain) in attributes.Zip(TrackSum.Gains(stage, StageAt(stage.Level - 1), progress.Star, progress.Wish))) sum.Add((PropertyConst)pair[0], gain);
    }

    internal virtual void Stock(Shelves shelves)
    {
        if (StageAt(1) is not { } first) return;
        shelves.Sell(first.Item, 10);
        foreach (var pill in (int[][])[first.TalentPill, first.GrowthPill]) if (pill is [var item, ..]) shelves.Sell((uint)item, 30, Shelves.Companions);
        foreach (var skill in SkillsBy(VeteranStage)) if (Row<SysSkillBaseVo>(skill.val).goods_need is [var book, ..]) shelves.Sell((uint)book, 20, Shelves.Companions);
        foreach (var piece in PlainPieces) shelves.Sell(piece.unikey, 40, Shelves.Companions);
    }

    /// <summary>A little of everything, and a stack of what an attempt takes.</summary>
    internal virtual void OutfitVeteran(Hero hero)
    {
        var progress = Reach(hero, VeteranStage);
        var stage = StageAt(VeteranStage)!;
        progress.Star = (byte)Math.Min(2, stage.WishCaps.Length);
        progress.Wish = 20;
        progress.Talent = 4;
        progress.Grow = 2;
        progress.Claimed = [1, 2];
        foreach (var skill in progress.Skills.Take(2)) skill.val = (uint)Row<SysSkillBaseVo>(skill.val).next;
        foreach (var piece in PlainPieces.Take(2)) hero.Goods.Put(hero.Goods.Make(piece.unikey, bound: true), location, piece.pos).star = 1;
        hero.Give(Item(stage.Item, 99));
    }

    internal virtual void OutfitInvented(Hero hero)
    {
        if (hero.Level < Row<SysGuideLimitVo>(gate).lvl) return;
        var stage = Enumerable.Range(1, 1 + hero.Level / LevelsAStage).Last(level => StageAt(level) != null);
        var progress = Reach(hero, stage);
        if (progress.Look != 0) progress.Look = progress.Stage;
    }

    private static uint Take(Hero hero, int[] pill, ref uint taken)
    {
        Need(taken < pill[1], Full);
        hero.Pay(Item(pill[0]));
        return ++taken;
    }
}
