using static com.game.consts.EquipIdentificationConst;

namespace com.game.module.EquipIdentification;

/// <summary>The dungeons that leave a piece of the catalogue.</summary>
public sealed partial class EquipIdentificationWayTipsView : BaseView<EquipIdentificationWayTipsView>
{
    private const int POSITION_X = -92, POSITION_Y = -65;

    /// <summary>Anything shorter is an empty list.</summary>
    private const int ShortestSource = 3;

    [Child] private Button btn_back;
    [Child] private Label nameLabel;
    [Child] private SceneObject none;
    [Child("content/copyTitle_{0}", COPYSOURCE_3)] private SceneObject[] entries;
    [Child("content/Icon")] private ItemContainer Icon;

    private List<SceneObject> copyTitleList = [];
    private SysEquipVo? currentEquipVo;

    public override string url => "UI/Tips/EquipIdentificationWayTips/EquipIdentificationWayTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override ViewType viewType => ViewType.CityView;

    public void setCurrentEquipVo(SysEquipVo vo)
    {
        currentEquipVo = vo;
        OpenView();
    }

    protected override void Init()
    {
        transform!.LocalPosition = new(POSITION_X, POSITION_Y, transform.Position.Z);
        btn_back.onClick = _ => CloseView();
        copyTitleList = [.. entries];
    }

    protected override void HandleAfterOpenView()
    {
        if (currentEquipVo is not { } row) return;
        nameLabel.Text = row.name;
        ItemManager.Instance.InitItemToObj(Icon.initContainer().Object, row.unikey);
        Icon.spriteBackground.Atlas = AtlasManager.Instance.GetAtlas(AtlasManager.Common);
        Icon.spriteBackground.SpriteName = $"epz_{row.color}";
        Icon.Get<BoxCollider>()!.Enabled = false;
        setCopyTitleData(row);
    }

    /// <summary>There is room for three; the open ones come first.</summary>
    private void setCopyTitleData(SysEquipVo row)
    {
        var dungeons = row.source.Length >= ShortestSource ? TrumpLogic.SetFBInfo(copyTitleList, row.id, noneTips: null, onClickFunc: null, 0) : [];
        none.SetActive(dungeons.Length == 0);
        foreach (var (index, entry) in copyTitleList.Index()) entry.SetActive(index < Math.Min(dungeons.Length, COPYSOURCE_3));
        foreach (var (entry, dungeon) in entries.Zip(dungeons)) entry.Get<Button>()!.onClick = _ => copyItemOnClick((uint)dungeon);
    }

    private void copyItemOnClick(uint dungeon)
    {
        if (!CopyControl.Instance.IsCopyOpened(dungeon))
        {
            MessageManager.Show(Word("EquipIdentificationWayTipsView.copynoopen"));
            return;
        }
        // Both would lie over the dungeons' window.
        CloseView();
        EquipIdentificationView.Existing?.CloseView();
        CopyControl.Instance.OpenCopyById(dungeon);
    }
}
