namespace com.game.module.StarSoul;

/// <summary>A tab that works on one of the places in which something is worn.</summary>
public abstract partial class SoulPlaceTab(int rulesId) : SoulStarTab(rulesId)
{
    [Child("funtion/{0}", WornPlaces.Count)] private Toggle[] places;
    [Child] private Label posName;
    [Child] private Label grade;
    [Child] private SceneObject work;
    [Child] private SceneObject bare;

    private int curIndex;

    public PEquipPos? curEquipPos { get; private set; }

    public sealed override void updateView(object? data)
    {
        var worn = Mode.getEquipPos();
        if (curIndex >= worn.Count) curIndex = 0;
        curEquipPos = worn.ElementAtOrDefault(curIndex);
        foreach (var (index, toggle) in places.Index())
        {
            toggle.SetActive(index < worn.Count);
            if (index < worn.Count && GoodsConst.GetEquipBuyPos(worn[index].pos) is { } piece) toggle.FindInChild<Sprite>("icon")!.SetItemIcon(piece.icon);
        }
        places[curIndex].Value = true;
        parentView.changeEquip(curEquipPos);
        work.SetActive(curEquipPos != null);
        bare.SetActive(curEquipPos == null);
        posName.Text = grade.Text = "";
        if (curEquipPos == null) return;
        posName.Text = GoodsConst.GetEquipPosName(curEquipPos.pos);
        ShowGrade(curEquipPos.starSoulLvl);
        ShowPlace(curEquipPos);
    }

    protected abstract void ShowPlace(PEquipPos place);

    protected override void Init()
    {
        base.Init();
        foreach (var (index, toggle) in places.Index())
            toggle.OnChange.Add(() =>
            {
                if (toggle.Value) onChangePos(index);
            });
    }

    /// <summary>In percent.</summary>
    protected static string BonusAt(int level) => StringUtils.Text((SoulStarMode.LevelRow(level)?.percent ?? 0) / 100m);

    protected void ShowGrade(int level) => grade.Text = $"[4e321e]Lv.{level}([-][279800]+{BonusAt(level)}%[-][4e321e])[-]";

    private void onChangePos(int index)
    {
        SoulStarTipsView.Existing?.CloseView();
        if (index == curIndex) return;
        curIndex = index;
        updateView(null);
    }
}
