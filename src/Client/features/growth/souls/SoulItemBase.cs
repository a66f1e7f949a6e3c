namespace com.game.module.Souls;

/// <summary>Shows a soul in a slot: the piece "soul-hole".</summary>
public class SoulItemBase : Component
{
    [NotStored] public byte typeNum;

    protected Button? btn;
    private Label? txtLv, attr;
    private SceneObject? spr_UP, effectParent;

    public PSoul? data { get; private set; }
    public SysSoul? sysSoul { get; private set; }

    public void Init(SceneObject go, PSoul? _data)
    {
        Bind(go);
        if (btn != null) SetSoul(_data);
    }

    public void ClearItem() => Bind(Object);

    public virtual void SetSoul(PSoul? _data)
    {
        data = _data;
        sysSoul = SoulMode.RowOf(_data);
        spr_UP?.SetActive(IsCanUp());
        attr?.Text = sysSoul?.desc ?? "";
        btn?.onClick = sysSoul == null ? null : onClick;
        SetLvlTxt(sysSoul is { type: not SoulMode.SoulExpType } ? $"Lv.{_data!.lvl}" : "");
        ShowEffect($"{sysSoul?.effect}");
    }

    public virtual byte GetRepos() => (byte)SoulRepos.all;

    public bool IsCanUp() => SoulMode.CanPay(data);

    public void SetLvlTxt(string txt) => txtLv?.Text = txt;

    public void onClick(SceneObject go)
    {
        if (SoulView.Existing is { IsOpened: true } panel) panel.UpdateLeftInfo(data);
    }

    public void destoryEffectGo() => ShowEffect("");

    public void OnDestory()
    {
        destoryEffectGo();
        data = null;
        sysSoul = null;
    }

    private void Bind(SceneObject go)
    {
        spr_UP = go.Find("uptips");
        btn = go.Get<Button>("icon");
        txtLv = go.Get<Label>("icon/lv");
        attr = go.Get<Label>("attr");
        spr_UP?.SetActive(false);
        btn?.SetActive(true);
        SetLvlTxt("");
        attr?.Text = "";
        effectParent = go.Find("icon/effectParent");
    }

    private void ShowEffect(string id)
    {
        if (effectParent.Exists) ButtonEffect.Show(effectParent, id, unit: 1);
    }
}
