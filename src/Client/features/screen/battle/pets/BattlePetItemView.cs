namespace com.game.module.Battle;

/// <summary>One pet in the bar: its face, its health, and how long until it rises again. A click calls it back.</summary>
[InTemplate(BattleView.Template, "BattleView/BattlePetView/group1/item1")]
public sealed partial class BattlePetItemView : SimpleView
{
    private const float BarSeconds = 0.5f;
    private const byte AsPet = 2;

    [Child("sld_hp")] private ProgressBar hp_bar;
    [Child("trump")] private Button trumpGO;
    [Child("trump/icon")] private Sprite spriteIcon;
    [Child("CD")] private CooldownDial revival;

    public TrumpVo? vo { get; private set; }

    /// <summary>It belongs to the group that is out.</summary>
    public bool select
    {
        get;
        set
        {
            field = value;
            SetPetIconGray(!value || vo is { CurHp: 0 });
            trumpGO.Get<BoxCollider>()!.Enabled = value;
        }
    }

    public static BattlePetItemView On(SceneObject place)
    {
        var item = new BattlePetItemView();
        item.buildView(place);
        return item;
    }

    protected override void Init() => trumpGO.onClick = ChangePetMode;

    public void setInfo(TrumpVo? trump)
    {
        vo = trump;
        trumpGO.SetActive(trump != null);
        hp_bar.SetActive(trump != null);
        if (trump == null)
        {
            select = false;
            HidePetDead();
            return;
        }
        ItemManager.Instance.InitItemToObj(trumpGO.Object, trump.trumpId, AsPet, trump.pTrump);
        UpdateHp(trump);
    }

    public void UpdateHp(TrumpVo trump)
    {
        TweenSlider.Begin(hp_bar.Object, BarSeconds, trump.Hp > 0 ? trump.CurHp / (float)trump.Hp : 0, PlayStyle.Once);
        if (trump.CurHp != 0) HidePetDead();
    }

    /// <summary>Without seconds to wait, the pet stays down.</summary>
    public void ShowPetDead(int count)
    {
        if (count > 0) revival.Show(1, count);
        else revival.Show(0);
        SetPetIconGray(true);
    }

    public void UpdatePetRelive(float percent, int count)
    {
        if (vo is { CurHp: > 0 }) HidePetDead();
        else revival.Show(percent, count);
    }

    public void HidePetDead()
    {
        revival.Show(0);
        SetPetIconGray(false);
    }

    public void SetPetIconGray(bool value) => spriteIcon.Grey = value;

    public void ChangePetMode(SceneObject go)
    {
        if (vo != null) AppMap.Instance.me?.GetPetDisplay((uint)vo.Id)?.ReturnToMaster();
    }
}
