namespace com.game.module.FightAwake;

public sealed class FightAwakeAdvancetipsMode(FightSpiritInfoMsg_108_1 m_CurFightSpiritInfo) : TrackAdvancetipsMode(Mode, m_CurFightSpiritInfo.lvl)
{
    private static FightAwakeMode Mode => FightAwakeMode.Instance;

    private SysFightAwakeVo? NewShape => Mode.GetSysFightAwakeVo((uint)Reached);

    public static Dictionary<PropertyConst, int> AllAttr(uint ilvl) => Mode.AllAttr(ilvl);

    public SysFightAwakeVo? GetDataVo() => Mode.GetSysFightAwakeVo((uint)Left);
    public override string AdvanceName() => NewShape is { } row ? row.name.InQuality(row.color) : "";

    public override void LoadMode(ModelStage stage)
    {
        if (NewShape is { } row) stage.ShowSpirit(row, new(row.model_radio, row.show_angle));
    }
}

public static class SpiritFigure
{
    /// <summary>A spirit strikes its pose when it appears.</summary>
    public static void ShowSpirit(this ModelStage stage, SysFightAwakeVo row, StagePose? pose = null) => stage.Show(
        ready => DisplayCreater.CreateFightSpiritObj(row, spirit => ready(spirit.GoBase)), pose ?? new(Scale: 100), _ => stage.Display!.PlayUIShow(null, true));
}
