using Xunit.Sdk;
using Xunit.v3;

[assembly: TestCollectionOrderer<Lanternvale.Tests.ByName>]
[assembly: TestMethodOrderer<Lanternvale.Tests.ByName>]
[assembly: TestCaseOrderer<Lanternvale.Tests.ByName>]

namespace Lanternvale.Tests;

/// <summary>
/// Tests run in the same order on every machine, so that a failure can be had again.
/// With SHUFFLE_TESTS set to a number they run in that number's order instead, which finds a test that leans on another.
/// </summary>
public sealed class ByName : ITestCollectionOrderer, ITestMethodOrderer, ITestCaseOrderer
{
    private static readonly Random? Shuffler = int.TryParse(Environment.GetEnvironmentVariable("SHUFFLE_TESTS"), out var seed) ? new(seed) : null;

    public IReadOnlyCollection<T> OrderTestCollections<T>(IReadOnlyCollection<T> collections) where T : ITestCollection =>
        Order(collections, static collection => collection.TestCollectionClassName ?? collection.TestCollectionDisplayName);

    public IReadOnlyCollection<T?> OrderTestMethods<T>(IReadOnlyCollection<T?> methods) where T : notnull, ITestMethod =>
        Order(methods, static method => method?.MethodName);

    public IReadOnlyCollection<T> OrderTestCases<T>(IReadOnlyCollection<T> cases) where T : notnull, ITestCase =>
        Order(cases, static one => one.TestCaseDisplayName);

    private static T[] Order<T>(IEnumerable<T> tests, Func<T, string?> nameOf)
    {
        T[] ordered = [.. tests.OrderBy(nameOf, StringComparer.Ordinal)];
        Shuffler?.Shuffle(ordered);
        return ordered;
    }
}
