namespace com.game.module.Equipment;

/// <summary>A small card at the side of the screen that has one thing to say.</summary>
public abstract partial class AdviceView<T> : CardView<T> where T : AdviceView<T>, new()
{
    [Child] private SceneObject anchor;
    [Child("anchor/name")] protected Label words;

    public override string url => $"UI/Equip/{typeof(T).Name}.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override bool waiting => false;
    public override bool IsAdaptive => true;

    /// <summary>The camera stops at the left side of the map's picture, and the hero walks on.</summary>
    private static bool IsHeroLeftOfMiddle => AppMap.Hero is { } hero && MapParser.Instance.mapDataVo is { } map
        && map.FromLeft(TileConstant.ToTile(hero.Transform.Position.X), TileConstant.ToTile(hero.Transform.Position.Z))
            < Camera.Main?.Size * UIRoot.ViewSize.X / UIRoot.ViewSize.Y;

    public override void Update()
    {
        SelfAdaptive();
        base.Update();
    }

    /// <summary>On the hero's left, unless he would stand behind it there.</summary>
    protected override void SelfAdaptive()
    {
        var place = anchor.Transform.LocalPosition;
        anchor.Transform.LocalPosition = place with { X = IsHeroLeftOfMiddle ? MathF.Abs(place.X) : -MathF.Abs(place.X) };
    }
}

/// <summary>Advice about a piece of equipment.</summary>
public abstract partial class PieceAdviceView<T> : AdviceView<T> where T : PieceAdviceView<T>, new()
{
    [Child("anchor/item")] protected ItemContainer ic;
    [Child("anchor/btn_equip")] protected Button btnEquip;
    [Child("anchor/btn_close")] protected Button btnClose;

    public override bool IsCloseCantrol => false;

    protected void ShowPiece(PGoods piece)
    {
        ic.Show(piece);
        words.Text = VoUtils.GetEquiptVo(piece) is { } row ? ColorUtils.GetEquipColor(row.color, row.name) : "";
    }
}
