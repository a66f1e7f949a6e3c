namespace com.game.module.BraveDuel;

/// <summary>An item of the lobby, whose price rises with each use.</summary>
public sealed class BraveDuelItem
{
    private readonly SceneObject card;
    private readonly SysBraveDuelItemVo vo;
    private int itemNum;

    public BraveDuelItem(SceneObject card, SysBraveDuelItemVo vo, BItemTips tips)
    {
        this.card = card;
        this.vo = vo;
        card.Get<Sprite>("icon")!.SetItemIcon(vo.icon);
        card.Get<Label>("name")!.Text = vo.name;
        card.Get<UIWidgetContainer>()!.onClick = _ => tips.Show(vo, itemNum);
        SetUseNum(0);
    }

    public void SetUseNum(int used)
    {
        itemNum = Math.Max(0, vo.honor.Length - used);
        card.Get<Label>("num")!.Text = $"{itemNum}";
        ShowPrice(card, vo, itemNum);
    }

    /// <summary>That of the next use; when none is left, of the last.</summary>
    internal static void ShowPrice(SceneObject place, SysBraveDuelItemVo item, int remaining)
    {
        place.Get<Label>("v0")!.Text = $"{item.honor.ElementAtOrDefault(^Math.Max(remaining, 1))}";
        place.Get<Label>("v1")!.Text = $"{item.diam.ElementAtOrDefault(^Math.Max(remaining, 1))}";
    }
}

/// <summary>What such an item does, and the button that uses it.</summary>
public sealed class BItemTips
{
    private readonly SceneObject gameObject;

    public BItemTips(SceneObject gameObject)
    {
        this.gameObject = gameObject;
        gameObject.SetActive(false);
        gameObject.Get<Button>("btn_close")!.onClick = _ => gameObject.SetActive(false);
    }

    public void Show(SysBraveDuelItemVo row, int remaining)
    {
        gameObject.SetActive(true);
        gameObject.Get<Label>("name")!.Text = row.name;
        gameObject.Get<Label>("desc")!.Text = row.use;
        gameObject.Get<Label>("item/num")!.Text = $"{remaining}";
        gameObject.Get<Sprite>("item/icon")!.SetItemIcon(row.icon);
        BraveDuelItem.ShowPrice(gameObject.Find("need")!, row, remaining);
        var use = gameObject.Get<Button>("btn_use")!;
        use.isEnabled = remaining > 0;
        use.onClick = _ =>
        {
            BraveDuelMode.Instance.UseItem(row.id, false);
            gameObject.SetActive(false);
        };
    }
}
