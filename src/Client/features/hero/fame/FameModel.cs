namespace com.game.module.Fame;

/// <summary>The player's fame: points that are earned elsewhere, and a ladder of ranks to climb with them. The rank stands in the player's record.</summary>
public sealed class FameModel : BaseMode<FameModel>
{
    public const int UPDATE_fameValue = 1, UPDATE_lvl = 2;

    public uint MyPoint { get; set; }

    public int FameLvlMax => BaseDataMgr.instance.GetDicByType<SysfameVo>()?.Count ?? 0;

    /// <summary>None at the top.</summary>
    public SysfameVo? NextRank => Rank(MeVo.instance.FameTitleId + 1);

    public static SysfameVo? Rank(int level) => BaseDataMgr.instance.Find<SysfameVo>((uint)level);

    public void request84_2LvlUp() => Send(Module_84.write_84_2());

    public void updateShowTips() => ShowTips = MyPoint >= NextRank?.fame;

    [At(MainDot.Fame)]
    private bool CanRise() => ShowTips;
}
