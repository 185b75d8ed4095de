using System.Data.Common;

namespace Brackenride.Online;

/// <summary>Runs SQL on one connection. What stands in braces travels as a parameter, never as text of the statement.</summary>
sealed class Db(DbConnection connection, bool keepsCommands) : IDisposable
{
    /// <summary>By their text: SQLite needs as long to understand a statement as to run it.</summary>
    readonly Dictionary<string, DbCommand> _commands = [];

    DbTransaction? _transaction;

    /// <returns>How many rows were changed.</returns>
    public int Run(FormattableString sql) => Use(sql, static command => command.ExecuteNonQuery());

    /// <summary>The first value of the first row, or the type's default when there is none.</summary>
    public T? Value<T>(FormattableString sql) => Use(sql, static command => command.ExecuteScalar() is T value ? value : default);

    public List<T> Rows<T>(FormattableString sql, Func<DbDataReader, T> read) => Use(sql, command =>
    {
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    });

    /// <summary>All of the work is stored when this returns, or nothing of it.</summary>
    public T Commit<T>(Func<Db, T> work)
    {
        using var transaction = connection.BeginTransaction();
        _transaction = transaction;
        try
        {
            var result = work(this);
            transaction.Commit();
            return result;
        }
        finally { _transaction = null; }
    }

    public void Dispose()
    {
        foreach (var command in _commands.Values) command.Dispose();
        connection.Dispose();
    }

    T Use<T>(FormattableString sql, Func<DbCommand, T> run)
    {
        if (!_commands.TryGetValue(sql.Format, out var command))
        {
            command = Write(sql);
            if (keepsCommands) _commands.Add(sql.Format, command);
        }
        command.Transaction = _transaction;
        for (var i = 0; i < sql.ArgumentCount; i++) command.Parameters[i].Value = sql.GetArgument(i) ?? DBNull.Value;
        try { return run(command); }
        finally
        {
            if (!keepsCommands) command.Dispose();
        }
    }

    DbCommand Write(FormattableString sql)
    {
        var command = connection.CreateCommand();
        var names = new object[sql.ArgumentCount];
        for (var i = 0; i < names.Length; i++)
        {
            var parameter = command.CreateParameter();
            names[i] = parameter.ParameterName = $"@p{i}";
            command.Parameters.Add(parameter);
        }
        command.CommandText = string.Format(sql.Format, names);
        return command;
    }
}
