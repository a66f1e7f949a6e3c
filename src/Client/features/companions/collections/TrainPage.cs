namespace com.game.module.Collections;

/// <summary>The keys of what the training of mounts and of pets say in their own words.</summary>
/// <param name="RunEnds">At full caps, when it is a run that finds them.</param>
/// <param name="Discard">The question before a roll is thrown away; the next three belong to it.</param>
public sealed record TrainWords(string Full, string RunEnds, string Discard, string Command, string Yes, string No, string StopRun, string StartRun);

/// <summary>Rolls changes for the talents of the chosen entry. A run asks five times a second, and the server keeps its rolls at once.</summary>
public abstract partial class TrainPage<T> : GrowthPage<T> where T : TrainPage<T>, new()
{
    private const uint Unchanged = 100;
    private const double RunPause = 0.2;

    [Child("item/icon")] private ItemContainer soul;
    [Child("item/lab_num")] private Label lab_num;
    [Child] private Button btn_train, btn_save, btn_auto, btn_Rebirth;

    private double nextAutoTime;

    /// <summary>Whom the run trains; 0 without one.</summary>
    private uint trainee;

    public bool isAuto => trainee != 0;

    protected abstract TrainWords Words { get; }

    /// <summary>A run is for the entry that it began with.</summary>
    public override void OnSelectChange()
    {
        if (isAuto) SetAuto(false);
        UpdateInfo();
    }

    public override void Update()
    {
        if (!isAuto || Clock.Time <= nextAutoTime) return;
        nextAutoTime = Clock.Time + RunPause;
        autoTrain();
    }

    protected override void Init()
    {
        base.Init();
        btn_train.onClick = WithShown(OnTrainClick);
        btn_save.onClick = WithShown(static one => one.KeepRoll());
        btn_auto.onClick = WithShown(autoOnClick);
        btn_Rebirth.onClick = WithShown(static one => one.OpenRebirth());
        btn_auto.label!.Text = Word(Words.StartRun);
    }

    /// <summary>A run that the page was left in goes on, unless another entry has been chosen meanwhile.</summary>
    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        if (isAuto && Shown?.Id != trainee) SetAuto(false);
    }

    protected override void Show(Collectible one)
    {
        base.Show(one);
        soul.Show(one.SoulId);
        lab_num.Text = $"{one.Souls}/1";
        btn_Rebirth.SetActive(one.hav && one.OffersRebirth);
        btn_Rebirth.SetActive("hhhd", one.hav && one.CanReborn);
        btn_train.isEnabled = btn_save.isEnabled = btn_auto.isEnabled = one.hav;
        ShowTalents(one, (row, talent, i) =>
        {
            row.Get<Label>("lab_name")!.Text = VoUtils.GetRoleAttr((int)talent.Type);
            row.Get<Label>("lab_addattr")!.Text = i < one.Roll.Count ? ChangeOf(one.Roll[i].val) : "";
            row.Get<Label>("sli_attr/txt")!.Text = $"{talent.Value}/{talent.Cap}";
            row.Get<ProgressBar>("sli_attr")!.Value = (float)talent.Value / Math.Max(1, talent.Cap);
        });
    }

    /// <summary>The player has asked to train what is full.</summary>
    protected virtual void RefuseFull() => MessageManager.Show(Word(Words.Full));

    protected void SetAuto(bool isOn)
    {
        trainee = isOn ? Shown!.Id : 0;
        btn_auto.label!.Text = Word(isOn ? Words.StopRun : Words.StartRun);
        if (!isOn && Shown is { } one) ShowTalents(one, static (row, _, _) => row.Get<Label>("lab_addattr")!.Text = "");
    }

    private static string ChangeOf(uint rolled) =>
        rolled >= Unchanged ? ColorConst.GreenText($"+{rolled - Unchanged}") : ColorConst.RedText($"-{Unchanged - rolled}");

    private void OnTrainClick(Collectible one)
    {
        if (one.IsFullyTrained) RefuseFull();
        else if (one.Souls == 0) GoodsGuideToGetView.Instance.OpenTheView(one.SoulId);
        else if (one.Roll.Count == 0) one.Train(isAuto: false);
        else WhileOpen.Choose(Word(Words.Discard), () => one.Train(isAuto: false), Word(Words.Yes), null, Word(Words.No), tick: Word(Words.Command));
    }

    private void autoOnClick(Collectible one)
    {
        if (one.Souls == 0) GoodsGuideToGetView.Instance.OpenTheView(one.SoulId);
        else SetAuto(!isAuto);
    }

    private void autoTrain()
    {
        if (Shown is { hav: true, IsFullyTrained: false, Souls: > 0 } one)
        {
            one.Train(isAuto: true);
            return;
        }
        if (Shown is { IsFullyTrained: true }) MessageManager.Show(Word(Words.RunEnds));
        SetAuto(false);
    }
}
