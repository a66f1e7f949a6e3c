namespace com.game.module.Trump;

/// <summary>One pet of the collection.</summary>
public sealed class PetData(SysTrumpVo row) : Collectible
{
    private const int TalentsCounted = 4, StarsALook = 6;

    public SysTrumpVo Row => row;

    public override uint Id => row.id;
    public override byte Quality => row.qlty;
    public override uint HeadIcon => row.head_pic[Math.Clamp(Owned?.resGrade ?? 0, 0, row.head_pic.Length - 1)];
    public override uint SoulId => row.soul_id;
    public override int SoulsToMake => TrumpLogic.GetNeedStone(row);
    public override ulong Power => Record?.fightPoint ?? (ulong)row.att.Take(TalentsCounted).Sum(static one => one[1]);
    public override byte star => Record?.star ?? 0;
    public override byte reborn => Record?.transLvl ?? 0;
    public override bool CanEvolve => Record is { } pet && TrumpLogic.CanEvolve(pet);
    public override bool CanTrain => Record is { } pet && TrumpLogic.CanTrain(pet);
    public override bool CanReborn => Record is { } pet && TrumpLogic.CanReborn(pet);
    public override bool OffersRebirth => Record is { } pet && !TrumpLogic.IsNoTrainMax(pet);
    public override IReadOnlyList<PKeyValue> Roll => Record?.trainTmp ?? [];
    public override uint[] RebirthCosts => row.rebirth_cost;

    protected override string PlainName => row.name;
    protected override List<PKeyValue>? Trained => Record?.train;

    private static TrumpControl Control => TrumpControl.Instance;
    private TrumpVo? Owned => TrumpMode.Instance.GetTrumpByTrumpId(row.id);
    private PTrump? Record => Owned?.pTrump;

    /// <summary>Puts a pet on a stage, as large as the rows say for that look.</summary>
    /// <param name="look">From 0.</param>
    public static void Stage(ModelStage stage, uint id, int look)
    {
        var pet = TrumpLogic.CreateTrumpVo(id, 1, (byte)(look * StarsALook), 0);
        var pose = pet.SysAdvance is { } figure ? new StagePose(figure.model_radio, figure.show_angle)
            : pet.SysTrump is { } row ? new(row.model_show / 100f * row.model_ratio.ElementAtOrDefault(look), row.show_angle) : null;
        stage.Show(ready =>
        {
            pet.ModelLoadCallBack = display => ready(display.GoBase);
            return PetDisplay.CreatePet(pet)!;
        }, pose, _ => stage.Display!.PlayUIShow(callBack: null, Cancel: true));
    }

    public override StarStep? StarAt(int level) => TrumpLogic.GetSysTrumpStarByID((int)Id, level) is { } step ? new(step.pro, step.goods, step.plus) : null;
    public override uint[][]? AttributesAt(int life) => TrumpMode.Instance.GetAtt(Id, (byte)life);

    public override void Evolve(bool autoBuy, bool withAid) => Control.Send_38_3(Id, Convert.ToByte(autoBuy), Convert.ToByte(withAid));
    public override void Train(bool isAuto) => Control.Send_38_5(Id, isAuto);
    public override void BeReborn() => Control.Send_38_7(Id);
    public override void OpenRebirth() => TrumpRebornView.Instance.OpenView(Id);

    public override void KeepRoll()
    {
        if (Roll.Count > 0) Control.Send_38_6(Id);
    }

    public override void OpenPreview()
    {
        if (Owned is { } pet) TrumpPreviewView.Instance.OpenView(pet, (byte)pet.resGrade, star);
        else TrumpPreviewView.Instance.OpenView(Id, 0, -1);
    }
}
