using System.Numerics;

namespace com.game.module.Tasks;

/// <summary>One card of the draw. Cards slide out of and into the middle of their group, and turn by growing thin.</summary>
internal sealed class TaskCard
{
    public const float Slide = 0.4f;

    private const float HalfTurn = 0.15f, Pause = 0.2f, Lift = 20;

    private static readonly Vector3 EdgeOn = new(0, 1, 1);
    private static readonly ButtonEffect.Look Waiting = new("30043", Name: "30043"), Won = new("30044", Name: "30044");

    private readonly SceneObject root, back, face, glow, price;
    private readonly Vector3 place;

    public TaskCard(SceneObject root, Action<TaskCard> clicked)
    {
        this.root = root;
        place = root.Transform.LocalPosition;
        back = root.Find("Beimian")!;
        face = root.Find("kapai")!;
        glow = root.Find("effect")!;
        price = root.Find("price")!;
        back.Get<UIWidgetContainer>()!.onClick = _ => clicked(this);
    }

    private ButtonEffect Shine => glow.GetOrAdd<ButtonEffect>();

    public void Deal(PGoodsSimple reward)
    {
        Show(reward);
        Shine.Set(true, Waiting);
        root.Transform.LocalPosition = Vector3.Zero;
        Tweens.MoveLocal(root, place, Slide);
    }

    public void Shuffle(Action done)
    {
        Turn(face, back);
        Tweens.MoveLocal(root, Vector3.Zero, Slide).Then(() => Tweens.MoveLocal(root, place, Slide).After(Pause).Then(done));
    }

    public void Open(PGoodsSimple reward)
    {
        Show(reward);
        root.Transform.LocalPosition = place + new Vector3(0, Lift, 0);
        Turn(back, face, () =>
        {
            Shine.Set(false, Waiting);
            Shine.Set(true, Won);
        });
    }

    public void ShowPrice(uint diamonds)
    {
        price.SetActive(true);
        price.Get<Label>("txt")!.Text = $"{diamonds}";
    }

    private void Show(PGoodsSimple reward)
    {
        price.SetActive(false);
        face.Get<ItemContainer>("item")!.Show(reward);
        face.Get<Label>("itemName")!.Text = GoodsNames.Coloured(reward.id);
    }

    private void Turn(SceneObject from, SceneObject to, Action? halfway = null)
    {
        Tweens.Scale(glow, EdgeOn, HalfTurn);
        Tweens.Scale(from, EdgeOn, HalfTurn).Then(() =>
        {
            from.SetActive(false);
            to.Transform.LocalScale = EdgeOn;
            to.SetActive(true);
            Tweens.Scale(to, Vector3.One, HalfTurn);
            Tweens.Scale(glow, Vector3.One, HalfTurn);
            halfway?.Invoke();
        });
    }
}
