namespace com.game.module.Elf;

// What could be improved now.
public sealed partial class ElfMode
{
    private bool _isUpLvlTips, _isUpStarTips, _isEquipTips, _isSoulips, _isUpFuLinTips;

    private Reminder Dots => field ??= new(this, LookAtTeam) { IsStale = false };

    public bool NeedReCheckTips { get => Dots.IsStale; set => Dots.IsStale = value; }

    public bool isUpLvlTips { get => Checked()._isUpLvlTips; set => _isUpLvlTips = value; }
    public bool IsUpStarTips { get => Checked()._isUpStarTips; set => _isUpStarTips = value; }
    public bool isEquipTips { get => Checked()._isEquipTips; set => _isEquipTips = value; }
    public bool isSoulTips { get => Checked()._isSoulips; set => _isSoulips = value; }
    public bool IsUpFulinTips { get => Checked()._isUpFuLinTips; set => _isUpFuLinTips = value; }

    /// <summary>The main screen's notice, as of the last time that one of the dots was read.</summary>
    public bool ShowQiPao { get; private set; }

    [At(MainDot.Elves)]
    public bool checkQiPqoTips() => isUpLvlTips || IsUpStarTips || IsUpFulinTips;

    public bool ElfUpLvlTips() => Team.Any(ElfUpLvlTips);

    public bool ElfUpStarTips() => Team.Any(ElfUpStarTips);

    public bool ElfEquipTips() => Team.Any(ElfEquipTips);

    public bool ElfFuLinTips() => Team.Any(ElfFuLinTips);

    public bool ElfSoulTips() => GetElfSoulList(0).Exists(static pieces => pieces.Value >= pieces.Key.compound_soul);

    public bool ElfUpLvlTips(PElf? elf) => elf != null && elf.lvl < LevelCap(elf) && Holdings.Count(GoodsConst.ELF_GOODS_LVLUP) > 0;

    public bool ElfUpStarTips(PElf? elf) => elf != null && NextStarCost(elf) is var (item, need) && Holdings.Count(item) >= need;

    public bool ElfEquipTips(PElf? elf) => elf != null && Enumerable.Range(1, EquipSlots).Any(slot => HasBetterPiece(elf, (byte)slot));

    public bool ElfFuLinTips(PElf? elf) => elf != null && elf.list.Count < elf.soulNum && Spare(R).Any();

    /// <summary>None at the top.</summary>
    public static (uint Item, uint Need)? NextStarCost(PElf elf) =>
        elf.star < TopStar && KindOf(elf.elfId)?.add_star.ElementAtOrDefault(elf.star - 1) is [var item, var need, ..] ? (item, need) : null;

    private bool HasBetterPiece(PElf elf, byte slot)
    {
        var worn = elf.equipList.Find(piece => piece.pos == slot);
        return GetEquip(slot).Exists(piece => worn == null || getAtt(piece.goodsId, piece.star) > getAtt(worn.id, worn.star));
    }

    private ElfMode Checked()
    {
        _ = Dots.IsLit;
        return this;
    }

    private bool LookAtTeam()
    {
        _isUpLvlTips = ElfUpLvlTips();
        _isUpStarTips = ElfUpStarTips();
        _isEquipTips = ElfEquipTips();
        _isSoulips = ElfSoulTips();
        _isUpFuLinTips = ElfFuLinTips();
        return ShowQiPao = _isUpLvlTips || _isUpStarTips || _isUpFuLinTips;
    }
}
