using System.Reflection;

namespace Lanternvale.PracticeServer;

/// <summary>Marks a class whose static methods <c>On(Session, Request_x_y)</c> answer the requests of one feature.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AnswersAttribute : Attribute;

/// <summary>Finds the answer to each kind of request.</summary>
internal sealed class AnswerBook
{
    private readonly Dictionary<Type, MethodInfo> _answers = typeof(AnswerBook).Assembly.GetTypes()
        .Where(type => type.IsDefined(typeof(AnswersAttribute)))
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
        .Where(method => method.Name == "On")
        .ToDictionary(method => method.GetParameters()[1].ParameterType);

    public bool Answer(Session session, object request)
    {
        if (!_answers.TryGetValue(request.GetType(), out var answer)) return false;
        answer.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [session, request], null);
        return true;
    }
}
