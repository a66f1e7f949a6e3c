namespace com.game.module.RefinePlace;

// Entering the own manor, somebody else's, and the open world again.
public sealed partial class ZiFuControl
{
    private const string mapFileName = "Model/Goods/DanLu.assetbundle";

    /// <summary>For scripts, which may want to ask for the formations only once. The server sends them unasked.</summary>
    public bool hasData { get; private set; }

    /// <summary>For a script that loads the furnace itself.</summary>
    public bool isloadingDanlu;

    /// <summary>The furnace in the scene.</summary>
    public SceneObject? danluGo { get; private set; }

    [At(RoleEntered.PetGroups)]
    public void requestPetGroupData() => hasData = true;

    public void OnEnterZiFuMap()
    {
        ShowAttackAwards();
        loadDanlu();
        getZifuInfo();
        requestPetGroupData();
        ZiFuFightHelpClass.Instance.onExitFightMap();
    }

    public void OnEnterZiFuFightMap()
    {
        loadDanlu();
        ZiFuFightHelpClass.Instance.StartFight();
    }

    [At(EnterWild.RefinePlace)]
    public void EnterCity()
    {
        ShowAttackAwards();
        ZiFuFightHelpClass.Instance.onExitFightMap();
    }

    public void loadDanlu() => AssetManager.Instance.LoadAsset<SceneObject>(mapFileName, loadDanLuTextureCallBack);

    public void loadDanLuTextureCallBack(SceneObject? go)
    {
        if (go == null || !MapParser.Instance.IsZiFu || World.Find("Map/Stages") is not { } stages) return;
        danluGo?.Destroy();
        danluGo = SceneObject.Copy(go, stages);
        CommonEffectControler.DoGameObject(danluGo, mapFileName);
        danluGo.Transform.LocalEuler = new(30, 315, 0);
        danluGo.Transform.LocalPosition = new(13.75f, 0, 17.6f);
        danluGo.SetActive(true);
        isloadingDanlu = false;
        ZiFuCopyTipsView.Existing?.followTopInfoUi();
    }

    private static void ShowAttackAwards()
    {
        if (Mode.ziFuAttackAwards is []) return;
        CommonNewItemsAlertView.Instance.Show(Mode.ziFuAttackAwards.Where(static reward => reward.count != 0));
        Mode.updateAttackAwards([]);
    }

    [At(EnterInstance.RefinePlace)]
    private void EnterManor()
    {
        if (MapParser.Instance.IsZiFuSelf) OnEnterZiFuMap();
        if (!MapParser.Instance.IsZiFuFight) return;
        OnEnterZiFuFightMap();
        CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_GUIDE_ZIFU_ATTACK, null);
    }
}
