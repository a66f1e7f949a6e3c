using System.Numerics;
using com.game.module.main;
using com.game.module.Quiz;
using com.game.module.Role;
using com.world.bases.consts;

namespace com.world.bases;

// Where the player's hands steer: the direction keys are a stick. Those of blows and skills press the buttons of the screen.
public partial class MeControler
{
    /// <summary>A direction is held on the keyboard.</summary>
    public static bool IsPressedMoveButton { get; set; }

    /// <summary>The player has a keyboard; known from the first frame in which it could be used.</summary>
    public static bool IsEditor { get; private set; }

    /// <summary>When the player last chose a direction by the keys.</summary>
    public static double SteeredAt { get; private set; }

    /// <summary>The keys ask for a direction, whether or not the hero may take it.</summary>
    private bool isAsked;

    /// <summary>That direction. A joystick at rest clears the one that both share.</summary>
    private Vector2 steered;

    /// <summary>The one of two keys that leads along an edge now.</summary>
    private Vector2 along;

    /// <summary>The keys act on the world: nobody types, no window or question is before it, and nothing holds the hero back.</summary>
    public static bool HasKeys => !Input.IsTyping && !ViewManager.HidesWorld && !Questions.TakesKeys && !MapMode.InStory && !MapMode.DisableInput;

    /// <summary>The keys strike too: whoever talks may walk away, but strikes nobody.</summary>
    internal static bool MayStrike => HasKeys && NpcDialogView.Existing is not { IsOpened: true };

    /// <summary>The player takes the hero in hand: he gets up, follows nobody to the quiz, and stops fighting by himself for a while.</summary>
    /// <param name="begins">Said once, where a direction is held for a while.</param>
    /// <returns>False if he did not fight half by himself.</returns>
    public bool TakeOver(bool begins = true)
    {
        RoleMode.Instance.GetUp();
        MainTopRightView.Instance.resetWelfare();
        if (begins) LeaveQuizLeader();
        return AiController is MeAiController ai && ai.GiveWay();
    }

    private static void LeaveQuizLeader()
    {
        if (QuizMode.Instance.followState == QuizMode.Follows) QuizControl.Instance.Send_46_5(0);
    }

    private void Steer()
    {
        if (ChatView.Existing is not { IsOpened: true }) TellArrows();
        if (MapMode.DisableInput)
        {
            IsPressedMoveButton = false;
            return;
        }
        IsEditor = true;
        if (!AiController.Exists) return;
        ReadDirection();
        if (MoveDirAngle != Vector2.Zero && RoleMode.AllowControlSelf)
            MoveByAngle(Directions.GetAngleByVector2(MoveDirAngle.X, MoveDirAngle.Y), false);
        CheckAutoEatHpMp();
    }

    /// <summary>Scripts may follow them.</summary>
    private static void TellArrows()
    {
        if (Input.WentDown(Key.Up)) ChatMode.Instance.DataUpdate(ChatMode.UPDATE_UPARROW);
        if (Input.WentDown(Key.Down)) ChatMode.Instance.DataUpdate(ChatMode.UPDATE_DOWNARROW);
    }

    /// <summary>Letting go of the keys stops the player at once.</summary>
    private void ReadDirection()
    {
        var way = HasKeys ? new Vector2(Input.Horizontal, Input.Vertical) : Vector2.Zero;
        var begins = !isAsked;
        isAsked = way != Vector2.Zero;
        if (isAsked && !MeVo.instance.CheckTeamFollowState(showMessage: begins))
        {
            if (!TakeOver(begins: !IsPressedMoveButton)) BattleMode.Instance.WalksByHand = true;
            if (begins) GuideView.Existing?.PassBy();
            (AiController as MeAiController)?.SetAi(false);
            way = Vector2.Normalize(way);
            if (!IsPressedMoveButton || way != steered)
            {
                SteeredAt = Clock.RealTime;
                along = default;
            }
            steered = way;
            MoveDirAngle = AlongEdge(way);
            IsPressedMoveButton = true;
            return;
        }
        if (!IsPressedMoveButton) return;
        MoveDirAngle = Vector2.Zero;
        StopWalk(true);
        IsPressedMoveButton = false;
    }

    /// <summary>
    /// Where two keys lead straight against an edge, and no way leads around it, one of them alone leads along it. It does so to the end of the
    /// edge, from where the other one would only lead back.
    /// </summary>
    private Vector2 AlongEdge(Vector2 way)
    {
        if (way.X == 0 || way.Y == 0 || LeadsOn(way)) along = default;
        else if (along == default && !IsWayAround(Directions.GetAngleByVector2(way.X, way.Y))) along = LeadsOn(new(way.X, 0)) ? new(way.X, 0) : new(0, way.Y);
        return along != default && LeadsOn(along) ? along : way;

        bool LeadsOn(Vector2 one) => NextTile(Directions.GetAngleByVector2(one.X, one.Y)) != null;
    }
}
