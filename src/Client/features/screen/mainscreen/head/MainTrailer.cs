using System.Numerics;

namespace com.game.module.main;

/// <summary>Shows, below the player's head, which feature opens next; a click tells what is still missing for it.</summary>
[InMain(MainPart.Trailer), InTemplate(MainView.Template, "topleft/trailer")]
public sealed partial class MainTrailer : BaseView<MainTrailer>
{
    private const uint FactionsRow = 8;

    private static readonly ButtonEffect.Look Glow = new("60001", Name: "r_effect");

    [Child("trumpwakeup")] private Button petWakeup;
    [Child("trumpwakeup/item/icon")] private Sprite spr_icon;
    [Child("trumpwakeup/background")] private SceneObject spr_bg;
    [Child("trumpwakeup/stage")] private ModelStage stage;
    [Child("trumpwakeup/level")] private Label lab_level;
    [Child("trumpwakeup/name")] private Label lab_name;
    [Child("view")] private SceneObject obj_TrailerView;
    [Child("view/lab_name")] private Label lab_ViewName;
    [Child("view/lab_txt")] private Label lab_ViewTxt;
    [Child("view/lab_condition")] private Label lab_ViewCon;
    [Child("view/lab_conditionlvl")] private Label lab_ViewConLvl;
    [Child("view/item/icon")] private Sprite spr_ViewIcon;
    [Child("view/btn_close")] private Button btn_close;
    [Child("view/mask")] private Button mask;

    private enum Look { Icon, Treasure, Rider, Wing, Nothing, Fashion, Weapon, Monster }

    /// <summary>The row whose look is on the button; 0 has it built anew.</summary>
    public uint lastModel { get; set; }

    public SysFunctionTrailerVo? m_CurrTrailervo { get; private set; }

    protected override void Init()
    {
        petWakeup.onClick = _ => ShowView();
        btn_close.onClick = mask.onClick = _ => obj_TrailerView.SetActive(false);
    }

    protected override void HandleAfterOpenView() => UpdateTrailer();

    protected override void HandleBeforeCloseView()
    {
        lastModel = 0; // the stage is cleared with the panel
        obj_TrailerView.SetActive(false);
    }

    public void ShowView() => obj_TrailerView.SetActive(true);

    public void SetActive(bool active)
    {
        if (IsOpened) gameObject!.SetActive(active);
    }

    [At(EnterScene.Trailer)]
    public void UpdateTrailer()
    {
        m_CurrTrailervo = null;
        if (TaskModel.Instance.GetTaskVoByType(TaskType.Main) is not { } task) return;
        foreach (var row in BaseDataMgr.instance.GetDataListByType<SysFunctionTrailerVo>().OrderBy(static row => row.lvl))
        {
            if (row.lvl > MeVo.instance.Level || row.condition >= task.TaskId)
            {
                m_CurrTrailervo = row;
                break;
            }
            if (row.id == FactionsRow) OfferFactions();
        }
        if (!IsOpened) return;
        if (m_CurrTrailervo is { } next) Show(next, needsTask: next.condition >= task.TaskId);
        petWakeup.Object.SetActive(m_CurrTrailervo != null);
    }

    /// <summary>For scripts: any model in the place of the row's own.</summary>
    public void LoadModel(string url)
    {
        if (m_CurrTrailervo is not { } row || !IsOpened) return;
        stage.Show(url, pose: new(Prizes.OfJob(row.model_ratio)));
        lastModel = row.id;
    }

    private static void OfferFactions()
    {
        if (MeVo.instance.campGroup == 0 && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUILD_CAMP_SELECT, true))
            UIGuideConst.openByUIGuideID2(UIGuideConst.UI_GUILD_CAMP_SELECT);
    }

    private void Show(SysFunctionTrailerVo row, bool needsTask)
    {
        lab_level.Text = Word(row.type == 0 ? "MainTrailer_100" : "MainTrailer_600", row.lvl);
        lab_name.Text = row.title;
        lab_ViewName.Text = row.title;
        lab_ViewTxt.Text = row.explain;
        spr_ViewIcon.SetItemIcon(Prizes.OfJob(row.tips_id));
        lab_ViewCon.Object.SetActive(needsTask);
        if (needsTask) lab_ViewCon.Text = "[9d7354]" + Word("MainTrailer_200", $"[5b3818]{BaseDataMgr.instance.GetDataById<SysTask>(row.condition)?.name}[-]");
        lab_ViewConLvl.Text = Word("MainTrailer_300", $"[FF0001]{RoleRebornMode.GetRebornAndLv(row.lvl)}[-]");
        if (lastModel != row.id) ShowLook(row);
        lastModel = row.id;
    }

    private void ShowLook(SysFunctionTrailerVo row)
    {
        var (look, job) = ((Look)row.show_type, MeVo.instance.job);
        _ = uint.TryParse(Prizes.OfJob(StringUtils.GetValueListFromString(row.show_id, ',')), out var id);
        var angles = Prizes.OfJob(row.show_angle) is [var x, var y, var z, ..] ? new Vector3(x, y, z) : new(0, 180, 0);
        var pose = new StagePose(Prizes.OfJob(row.model_ratio), angles.Y, Prizes.OfJob(row.model_height));
        stage.Clear();
        spr_bg.SetActive(look == Look.Icon);
        spr_icon.Object.SetActive(look == Look.Icon);
        stage.Object.GetOrAdd<ButtonEffect>().Set(look != Look.Icon, Glow);
        switch (look)
        {
            case Look.Icon: spr_icon.SetItemIcon(id); break;
            case Look.Treasure: stage.Show(static ready => Exhibits.Pet(FirstTreasure, ready), pose, Tilt); break;
            case Look.Rider: stage.Show(static ready => new LoneMount(FirstMount, 1, ready), pose, Tilt); break;
            case Look.Wing: stage.Show($"Model/wing/{id}/Model/{id}.assetbundle", null, pose, Tilt); break;
            case Look.Fashion: stage.Show(ready => Exhibits.Role(ready, job, fashion: id, hands: RoleDisplay.Unarmed), pose, Tilt); break;
            case Look.Weapon: stage.Show($"Model/Weapon/{id}.assetbundle", null, pose, Tilt); break;
            case Look.Monster: stage.ShowMonster(id, $"{id}00", pose, Tilt); break;
        }

        void Tilt(SceneObject model) => model.Transform.Parent!.LocalEuler = angles;
    }

    private static uint FirstTreasure => BaseDataMgr.instance.GetDataListByType<SysTrumpVo>()[0].id;
    private static uint FirstMount => BaseDataMgr.instance.GetDataListByType<SysMount>()[0].id;
}
